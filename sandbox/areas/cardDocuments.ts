/*
 * Answers requests for card documents by passing a title, rows and paragraphs to `documentOf` and
 * returning what it produces as `template`. The payment receipt reads the cards that `creditCards`
 * keeps for the customer, so it finds payments made during the session as well as the initial
 * ones. The terms of a request are filled in from the request body, after a ledger lookup of the
 * account it names. The price list has fixed content and ignores the call. The handlers store
 * nothing themselves.
 */
import type { PayConstancyRequest } from '../../src/services/CreditCardsService.types.ts';
import { maskOf } from '../cards/Card.ts';
import { area } from '../frame/area.ts';
import { writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { written } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { creditCards } from './creditCards.ts';

type TermsRequest = {
  accountNumber: string;
  segment: string;
  deliveryAddress: { address: string; locality: string; postalCode: string; province: string };
};

/** The credit card's documents. */
export const cardDocuments = area({
  routes: {
    'POST api/v1/template/credit-card-ticket': async (call) => {
      // The number is turned into a string before each comparison, because payments hold
      // `cobNumber` as text and a numeric one from the body would never be strictly equal.
      const { cobNumber } = call.body<PayConstancyRequest>();
      const { customer, bank } = call;
      // Only the calling customer's cards are searched, so the number of somebody else's payment
      // ends in the same 404 as one that doesn't exist.
      const cards = creditCards.of(bank)(customer);
      const card = cards.find(({ payments }) =>
        payments.some((each) => each.cobNumber === String(cobNumber)),
      );
      // The card is found first because the document shows its masked number next to the payment.
      // Without a card, `payment` is undefined as well, and the check below covers both.
      const payment = card?.payments.find((each) => each.cobNumber === String(cobNumber));
      if (!card || !payment) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      return {
        template: await documentOf({
          title: 'Constancia de pago de tarjeta de crédito',
          rows: [
            ['Titular', `${customer.firstName} ${customer.lastName}`],
            ['Tarjeta', maskOf(card)],
            ['Importe', written(payment.amount, payment.currency)],
            ['Fecha', writtenDate(payment.date)],
            ['Número de comprobante', payment.cobNumber],
          ],
        }),
      };
    },

    'POST api/v1/template/credit-card-request': async (call) => {
      // The type isn't enforced at run time, hence the defaults for fields that the body leaves
      // out.
      const { accountNumber = '', segment = '', deliveryAddress } = call.body<TermsRequest>();
      const { customer, bank } = call;
      // The result is dropped: the lookup runs only so that an account that isn't the customer's
      // stops the request before a document is made.
      bank.ledger.find({ owner: customer.username, number: accountNumber });
      // A body without `deliveryAddress` still yields a document, with the parts of its address
      // row left empty.
      const { address = '', locality = '', postalCode = '', province = '' } = deliveryAddress ?? {};
      return {
        template: await documentOf({
          title: 'Solicitud de tarjeta de crédito: términos y condiciones',
          rows: [
            ['Solicitante', `${customer.firstName} ${customer.lastName}, DNI ${customer.documentNumber}`],
            ['Categoría', segment],
            ['Domicilio de entrega', `${String(address).trim()}, CP ${postalCode}, ${locality}, ${province}`],
            ['Cuenta para los débitos', accountNumber],
          ],
          paragraphs: [
            'El banco evalúa la solicitud y te avisa por mail. La tarjeta llega desactivada y la activás desde la app.',
            'Podés revocar la contratación sin costo dentro de los 10 días hábiles de haber recibido la tarjeta.',
          ],
        }),
      };
    },

    'GET api/v1/template/pricing-credit-card': async () => ({
      template: await documentOf({
        title: 'Anexo de precios: tarjeta de crédito',
        rows: [
          ['Mantenimiento Green', 'Sin cargo'],
          ['Mantenimiento Gold', '$ 4.500,00 por mes más IVA'],
          ['Mantenimiento Platinum', '$ 9.900,00 por mes más IVA'],
          ['Mantenimiento Zafir', '$ 18.500,00 por mes más IVA'],
          ['Reposición por robo o extravío', 'Sin cargo'],
        ],
        paragraphs: ['Precios vigentes. El banco avisa cualquier cambio con 60 días de anticipación.'],
      }),
    }),
  },
});
