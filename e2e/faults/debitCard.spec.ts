import { openCardsTab } from '../openCardsTab.ts';
import { everyCallFails } from './everyCallFails.ts';
import type { Ask } from './Journey.ts';
import { button, press, tick, write } from './steps.ts';

/** Finds the debit cards that the journey's order has created: the account has no others of that type and status. */
const cards =
  (account: string, wanted: { type: string; status: string }) =>
  async (ask: Ask): Promise<unknown[]> =>
    (await ask(`debit-cards/${account}`)).filter(
      ({ type, status }: typeof wanted) => type === wanted.type && status === wanted.status,
    );

everyCallFails('request of a debit card', {
  begin: (page) => openCardsTab(page, 'oferta'),
  steps: [
    press('StepConfirm.buttonConfirm'),
    tick(),
    button(/Domicilio real$/),
    button('Solicitar'),
    button('Solicitar tarjeta'),
    press('SmallDebitCard.buttonCard'),
  ],
  end: (page) => page.getByText('¡Se realizó el pedido de tu tarjeta!'),
  held: cards('0765123', { type: 'PHYSICAL', status: 'INACTIVE' }),
  needs: {
    'GET addresses': 'lists where the card can be sent',
    'GET catalogs/address-types': 'names these addresses',
    'POST debit-cards': 'is the order',
  },
});

everyCallFails('activation of a debit card', {
  begin: (page) => openCardsTab(page, 'recibida'),
  steps: [
    press('ActivateDebitScreen.buttonConfirm'),
    write('SecondFactorModal.input', async (bank) => {
      const mails = await bank.outbox('recibida');
      return mails.map(({ text }) => /terminada en (\d{4})/.exec(text)?.[1]).find(Boolean) ?? '';
    }),
    press('ActivateDebitPrompt.button'),
    button('Activar'),
    press('SmallDebitCard.buttonCard'),
  ],
  end: (page) => page.getByText('¡Tu Tarjeta de Débito está activa!'),
  held: cards('8920165', { type: 'PHYSICAL', status: 'ACTIVE' }),
  needs: {
    'PUT debit-cards/activate': 'is the order',
  },
});

everyCallFails('report of a virtual debit card', {
  begin: (page) => openCardsTab(page, 'sindolares'),
  steps: [
    press('ReportVirtualCard.button'),
    button('Denunciar robo o extravío'),
    press('SmallDebitCard.buttonCard'),
  ],
  end: (page) => page.getByText('¡Tenés una nueva Tarjeta de'),
  held: cards('7654321', { type: 'DIGITAL', status: 'DENUNCIATE' }),
  needs: {
    'PUT debit-cards': 'is the order',
  },
});

everyCallFails('reset of a PIN', {
  begin: (page) => openCardsTab(page, 'cliente'),
  steps: [press('ResetPin.button'), button('Blanqueo PIN de cajeros'), press('SmallDebitCard.buttonCard')],
  end: (page) => page.getByText('¡Blanqueaste tu PIN!'),
  needs: {
    'PUT debit-cards/*/reset-pin': 'is the order',
  },
});
