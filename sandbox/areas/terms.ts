import { area } from '../frame/area.ts';
import { documentOf } from '../frame/documentOf.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const PRODUCTS = table<string>({
  CREDIT_CARD_NEW: 'Tarjeta de crédito',
  DEBIT_CARD_NEW: 'Tarjeta de débito',
  FIXED_TERM_NEW: 'Plazo fijo',
  LOAN_NEW: 'Préstamo personal',
  ONBOARDING_NEW: 'Apertura de cuenta',
});

const textOf = (product: string) => `TÉRMINOS Y CONDICIONES: ${product.toUpperCase()}

1. Objeto. Estas condiciones regulan la contratación del producto «${product}» por medios electrónicos.

2. Aceptación. Al continuar, declarás que leíste estas condiciones, que las entendés y que las aceptás.

3. Comisiones. Las comisiones y tasas vigentes son las que ves antes de confirmar. Te avisamos cualquier cambio con 60 días de anticipación.

4. Arrepentimiento. Podés revocar la contratación sin costo dentro de los 10 días hábiles, desde «Botón de arrepentimiento».

5. Datos personales. Usamos tus datos solo para prestarte el servicio. Podés consultarlos, corregirlos o pedir que los borremos.`;

/** The terms of each product, as plain text in Base64, and the price list, which needs no login. */
export const terms = area({
  routes: {
    'GET api/v1/template/product/tyc/html/:product': (call) => {
      const product = PRODUCTS[call.param('product')];
      if (!product) throw new Refusal(404, 'TEMPLATE_NOT_FOUND');
      return { template: Buffer.from(textOf(product)).toString('base64') };
    },
    'GET api/v1/template/pricing-savings-account': async () => ({
      template: await documentOf({
        title: 'Anexo de precios: caja de ahorro',
        rows: [
          ['Apertura y mantenimiento', 'Sin cargo'],
          ['Tarjeta de débito', 'Sin cargo'],
          ['Transferencias', 'Sin cargo'],
          ['Extracción en cajeros de otros bancos', '$ 1.500,00 más IVA'],
        ],
        paragraphs: ['Precios vigentes. El banco avisa cualquier cambio con 60 días de anticipación.'],
      }),
    }),
  },
});
