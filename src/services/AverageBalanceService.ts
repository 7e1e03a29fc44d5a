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
  /** The months that are over, of the customer who is logged in. Some may be missing. */
  getAverageBalance: (): Promise<{ averageBalances: MonthlyAverageBalance[] }> =>
    HttpClient.get(`${LUMONET_URL}api/v1/information/accountAverageBalances`).record(),
};
