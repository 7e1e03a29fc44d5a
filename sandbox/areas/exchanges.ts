import type { ExchangeRate } from '../../src/services/ExchangeService.types.ts';
import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';

/** Pesos for one unit, when the bank sells it and when it buys it. */
const PRICES: Record<string, { sale: number; purchase: number }> = {
  USD: { sale: 1465, purchase: 1415 },
  EUR: { sale: 1702, purchase: 1610 },
};

const PURCHASE_TAXES: ExchangeRate['taxes'] = [
  { type: 'TAX_27541', percentage: 0 },
  { type: 'TAX_RG_4815', percentage: 30 },
];

/** The official exchange of currencies. */
export const exchanges = area({
  routes: {
    'GET api/v1/exchanges/rate': ({ query }): ExchangeRate[] => {
      const currency = query.currency ?? '';
      const price = PRICES[currency];
      if (!price) throw new Refusal(404, 'RATE_NOT_FOUND', 'No hay cotización');
      const pesos = { currency: 'ARS' };
      return [
        {
          currencyFrom: pesos,
          currencyTo: { currency },
          rate: 1 / price.sale,
          intuitiveRate: price.sale,
          taxes: PURCHASE_TAXES,
        },
        {
          currencyFrom: { currency },
          currencyTo: pesos,
          rate: price.purchase,
          intuitiveRate: price.purchase,
        },
      ];
    },
  },
});
