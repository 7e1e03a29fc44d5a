import { everyCallFails } from './everyCallFails.ts';

everyCallFails('login', { fromLogin: true, steps: [], end: (page) => page.getByTestId('AccountPage.ARS') });
