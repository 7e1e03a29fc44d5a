import { area } from '../frame/area.ts';
import { documentOf } from '../frame/documentOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';

/** The terms of debit cards, and whether each customer has accepted those of the virtual card. */
export const debitCardTerms = area<PerCustomer<{ result: boolean }>>({
  start: perCustomer(() => ({ result: false })),
  routes: {
    'GET api/v1/debit-cards/terms': async () => ({ template: await termsOf('Tarjeta de débito física') }),
    'GET api/v1/debit-cards/digital-card-terms': async () => ({
      template: await termsOf('Tarjeta de débito virtual'),
    }),
    'GET api/v1/user/digital-card-terms': ({ customer }, of) => of(customer),
    'PUT api/v1/user/digital-card-terms': ({ customer }, of) => {
      of(customer).result = true;
    },
  },
});

const termsOf = (product: string) =>
  documentOf({
    title: `${product}: términos y condiciones`,
    rows: [
      ['Red', 'Visa Débito'],
      ['Emisión y envío', 'Sin cargo'],
      ['Reposición por robo o extravío', 'Sin cargo'],
    ],
    paragraphs: [
      'La tarjeta usa el dinero de tu caja de ahorro en pesos. Nadie del banco te va a pedir su código de seguridad ni su PIN.',
      'Si la perdés o te la roban, denunciala enseguida: desde ese momento no paga nada más.',
    ],
  });
