import type { CryptoLimit } from '@/store/crypto';

import { nearestLimit } from './checkLimits';
import { validatePurchaseAmounts } from './validatePurchaseAmounts';
import { validateSaleAmounts } from './validateSaleAmounts';

const limit: CryptoLimit = {
  period: 'MONTHLY',
  allowedMinimum: '1000',
  availableAmount: '500000.50',
  hasAvailableTransaction: true,
};

test.each([
  { pesos: 0, says: '' },
  { pesos: 999.99, says: 'El monto mínimo para comprar es ARS 1.000,00' },
  { pesos: 1000, says: '' },
  { pesos: 500_000.5, says: '' },
  { pesos: 500_000.51, says: 'Límite mensual superado. Disponible ARS 500.000,50' },
  { pesos: 999, balance: 10, says: 'El monto mínimo para comprar es ARS 1.000,00' },
  { pesos: 2000, balance: 2000, says: '' },
  { pesos: 2000.01, balance: 2000, says: 'Saldo insuficiente' },
])('buying coins gives the error in `says`: %j', ({ pesos, balance = 1_000_000, says }) => {
  expect(validatePurchaseAmounts(pesos, limit, balance)).toBe(says);
});

test.each([
  { coins: 0.00000001, pesos: 500, holding: 0, says: 'El monto mínimo para vender es ARS 1.000,00' },
  { coins: 0.3, pesos: 5000, holding: 0.1 + 0.2, says: '' },
  { coins: 0.30000001, pesos: 5000, holding: 0.3, says: 'Saldo insuficiente' },
  { coins: 1, pesos: 600_000, holding: 1, says: 'Límite mensual superado. Disponible ARS 500.000,50' },
])('selling $coins of $holding for $pesos says "$says"', ({ coins, pesos, holding, says }) => {
  expect(validateSaleAmounts(coins, pesos, limit, holding)).toBe(says);
});

test.each([
  { pesos: 1050, says: 'El monto mínimo para vender es ARS 1.000,00' },
  { pesos: 100_000, says: undefined },
  { pesos: 460_000, says: 'Límite mensual superado. Disponible ARS 500.000,50' },
])('a refused sale for $pesos pesos is explained by a limit only near one', ({ pesos, says }) => {
  expect(nearestLimit({ pesos, limit, minimumText: 'crypto.calculator.minimumSale' })).toBe(says);
});

test('while the limits are unknown, only the balance is checked', () => {
  expect(validatePurchaseAmounts(100, undefined, 100)).toBe('');
  expect(validatePurchaseAmounts(101, undefined, 100)).toBe('Saldo insuficiente');
  expect(validateSaleAmounts(1, 9_000_000, undefined, 1)).toBe('');
});
