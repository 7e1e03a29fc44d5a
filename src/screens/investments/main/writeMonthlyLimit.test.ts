import { writeMonthlyLimit } from './writeMonthlyLimit';

test.each([
  [0, 'Alcanzaste el límite mensual de ARS 300.000\n¡El límite se reinicia el mes que viene!'],
  [300_000, 'Límite de compra mensual: ARS 300.000'],
  [125_000.6, 'Límite de compra mensual actual: ARS 125.000'],
])('with %d pesos left of the monthly limit, the text is %j', (availableArsAmount, text) => {
  expect(writeMonthlyLimit({ availableArsAmount, maximumArsAmount: 300_000 })).toBe(text);
});
