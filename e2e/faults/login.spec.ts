import { everyCallFails } from './everyCallFails.ts';
import { broken } from './steps.ts';

everyCallFails('login', {
  fromLogin: true,
  steps: [],
  end: (page) => page.getByTestId('AccountPage.ARS'),
  needs: {
    'POST user/login': 'is the login',
    'GET account/products': 'lists the accounts',
    ...broken,
  },
});
