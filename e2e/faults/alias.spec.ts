import { everyCallFails } from './everyCallFails.ts';
import { press, SOON, secondFactor } from './steps.ts';

const ALIAS = 'mi.alias-1';

everyCallFails('alias', {
  steps: [
    ...secondFactor,
    {
      at: (place) => place.getByTestId('ChangeAliasModal.input'),
      async act(found) {
        await found.fill(ALIAS, SOON);
        await found.page().getByTestId('ChangeAliasModal.accept').click(SOON);
      },
    },
    press('MoreActionsButton.changeAlias'),
    press('HomeMainButtons.buttonMoreActions'),
  ],
  end: (page) => page.getByText('Tu alias fue modificado correctamente'),
  async held(ask) {
    const [account] = await ask('account/products');
    const { alias } = await ask(`alias?cbu=${account.cbu}`);
    return alias === ALIAS ? [alias] : [];
  },
  needs: {
    'PUT alias': 'is the change',
  },
});
