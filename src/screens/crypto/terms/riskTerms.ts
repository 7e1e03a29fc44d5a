import type { TermsPart } from './TermsPart';

/** The risks that the customer has to accept before buying coins. */
export const riskTerms: TermsPart[] = [
  {
    paragraphs: [
      'Declaro saber que el servicio de compra, venta, custodia y cotización de criptoactivos es provisto exclusivamente por Ripio (MOONBIRD S.R.L.), y que acepto los siguientes riesgos. Los criptoactivos no son emitidos ni están respaldados por un banco central o por otra autoridad, y no son moneda de curso legal. Sus precios son muy volátiles: pueden cambiar mucho en poco tiempo, y puedo perder todo lo que invierta. Los saldos de la billetera virtual no cuentan con seguro de depósitos ni con las protecciones de la regulación financiera de la Argentina. Las plataformas en las que se opera y se custodian pueden sufrir interrupciones y ciberataques que causen pérdidas.',
    ],
  },
];
