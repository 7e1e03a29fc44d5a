import type { MepSettings } from '@/services/DollarMepService.types';

import { checkPurchase, checkSale } from './checkTrade';

const settings: MepSettings = {
  minimumUsdAmount: 100,
  maximumArsAmount: 500_000,
  maxParkingDays: 1,
  userNseD1: false,
  availableArsAmount: 0,
};
const monthly = { userNseD1: true, maximumArsAmount: 300_000 };
const check = (
  checkIt: typeof checkPurchase,
  [pesos, dollars]: readonly number[],
  change: Partial<MepSettings> = {},
) =>
  checkIt({
    pesos: pesos ?? 0,
    dollars: dollars ?? 0,
    balance: 1_000_000,
    settings: { ...settings, ...change },
    dailyLimit: 2_000_000,
  });

test.each([
  { amounts: [0, 0], says: '' },
  { amounts: [75_000, 50], says: 'La compra mínima es de USD 100.' },
  { amounts: [10, 0.001], change: { minimumUsdAmount: 0 }, says: 'La compra mínima es de USD 0,01.' },
  { amounts: [500_000, 333.33], says: '' },
  { amounts: [1_000_000.01, 700], says: 'Saldo insuficiente' },
  {
    amounts: [500_000.01, 333.34],
    says: 'El límite por operación es de ARS 500.000 y el máximo acumulado diario es de ARS 2.000.000.',
  },
  { amounts: [150_000, 100], change: monthly, says: /^Ya superaste tu límite mensual de ARS 300\.000/ },
  {
    amounts: [150_000, 100],
    change: { ...monthly, availableArsAmount: 125_000.6 },
    says: /^Tu límite mensual actual es ARS 125\.000\n/,
  },
  { amounts: [600_000, 400], change: { ...monthly, availableArsAmount: 700_000 }, says: '' },
])('a purchase of $amounts (pesos, dollars) gives the error "$says"', ({ amounts, change, says }) => {
  expect(check(checkPurchase, amounts, change)).toEqual(
    typeof says === 'string' ? says : expect.stringMatching(says),
  );
});

test('a sale is limited by a minimum and by the balance in dollars, but not by the month', () => {
  expect(check(checkSale, [15_000, 10])).toBe('La venta mínima es de USD 100.');
  expect(check(checkSale, [400_000, 1_000_000.01])).toBe('Saldo insuficiente');
  expect(check(checkSale, [300_000.01, 200], monthly)).toBe('');
  expect(check(checkSale, [500_000.01, 333.34])).toMatch(/^El límite por operación es de ARS 500\.000/);
});
