import { itemsOf } from './itemsOf';

const ALWAYS = ['Normas BCRA', 'Garantía de los depósitos', 'Extraer', 'Fondo común de inversión'];

const shown = (...given: Parameters<typeof itemsOf>) =>
  itemsOf(...given).map((item) => [
    item.title,
    ...('templates' in item ? item.templates.map(({ fileName }) => fileName) : []),
  ]);

test('a customer without documents still sees the general rules', () => {
  expect(shown([], []).map(([title]) => title)).toEqual(ALWAYS);
});

test('documents are listed by product, the digital folder’s first, with date and time if they have them', () => {
  const folder = [
    { id: 1, title: 'Alta_2024-03-09 10:15:00', type: 'CRYPTO_RIPIO', format: 'pdf' },
    { id: 2, title: 'Alta_03-09-2024 10:15:00', type: 'CRYPTO_REQUEST', format: 'pdf' },
    { id: 3, title: 'Sin fecha', type: 'REFINANCING_REQUEST', format: 'pdf' },
    { id: 8, title: 'Solicitud_firmada', type: 'REFINANCING_REQUEST', format: 'pdf' },
    { id: 4, title: 'De otro', type: 'UNKNOWN', format: 'pdf' },
  ];
  const accepted = [
    { idDocBantotal: 5, fileName: 'Consentimiento', docType: 'RENAPER' },
    { idDocBantotal: 6, fileName: 'Precios', docType: 'PRICING_SAVINGS_ACCOUNT' },
    { idDocBantotal: 7, fileName: 'Apertura', docType: 'OPENING_SAVINGS_ACCOUNT' },
  ];
  expect(shown(accepted, folder).slice(0, 4)).toEqual([
    ['Refinanciamiento', 'Sin fecha.pdf', 'Solicitud_firmada.pdf'],
    ['Cripto', 'Alta 09/03/24 · 10:15:00.pdf', 'Alta 09/03/24 · 10:15:00.pdf'],
    ['Cajas de ahorro', 'Precios', 'Apertura'],
    ['Consentimiento informado', 'Consentimiento'],
  ]);
});
