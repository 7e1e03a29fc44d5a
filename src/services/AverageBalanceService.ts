import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';

export type MonthlyAverageBalance = {
  year: number;
  /** From 1 to 12. */
  month: number;
  /** In pesos. */
  average: number;
};

export const AverageBalanceService = {
  /** The logged-in customer's averages of past months. Some months may be missing. */
  getAverageBalance: (): Promise<{ averageBalances: MonthlyAverageBalance[] }> =>
    HttpClient.get(`${LUMONET_URL}api/v1/information/accountAverageBalances`).record(),
};
