import { LUMONET_URL } from '@/constants/config';
import type { CryptoLimits } from '@/store/crypto';

import type * as T from './CryptoService.types';
import { HttpClient } from './http/HttpClient';
import { saveDocument } from './saveDocument';

const CRYPTO_URL = `${LUMONET_URL}api/v1/crypto`;

/** Buys and sells coins for pesos, in two steps: a quote that is valid for a moment, then its confirmation. */
export const CryptoService = {
  /** Whether the customer has signed the terms. An empty answer means no. */
  hasSignedTerms: async (): Promise<boolean> =>
    (await HttpClient.get(`${CRYPTO_URL}/user/has-signed-terms`).done()) === true,

  async signTerms(): Promise<void> {
    await HttpClient.post(`${CRYPTO_URL}/user/sign-terms`).changesNothing().done();
  },

  getRates: (): Promise<T.CryptoRate[]> =>
    HttpClient.get(`${CRYPTO_URL}/rates`).list({ assetVariation: { tendencyIndicator: '' } }),

  getRateBy: (symbol: T.CryptoRate['symbol']): Promise<T.CryptoQuote> =>
    HttpClient.get(`${CRYPTO_URL}/rates/${symbol}`).record(),

  getBalances: (): Promise<T.CryptoBalance[]> => HttpClient.get(`${CRYPTO_URL}/balances`).listOrNone(),

  getVideos: (): Promise<T.CryptoGuide[]> => HttpClient.get(`${CRYPTO_URL}/guides`).list(),

  /** Returns the articles that explain crypto. They are part of the app, not loaded from the bank. */
  async getLearningData(): Promise<T.CryptoLearningNote[]> {
    const { cryptoLearningNotes } = await import('@/constants/cryptoLearningNotes');
    return cryptoLearningNotes;
  },

  preparePurchaseOrder: ({ symbol, arsAmount }: T.CryptoPurchaseRequest): Promise<T.CryptoPurchaseOrder> =>
    HttpClient.post(`${CRYPTO_URL}/prepare-purchase-order`, { symbol, arsAmount })
      .changesNothing()
      .record({ arsDebitAmount: arsAmount }),

  /** Moves money, like `confirmSaleOrder`: never retry them without asking the customer. */
  confirmPurchaseOrder: (id: string): Promise<T.CryptoConfirmation> =>
    HttpClient.post(`${CRYPTO_URL}/confirm-purchase-order/${encodeURIComponent(id)}`).record(),

  prepareSaleOrder: ({ symbol, amount }: T.CryptoSaleRequest): Promise<T.CryptoSaleOrder> =>
    HttpClient.post(`${CRYPTO_URL}/prepare-sale-order`, { symbol, amount })
      .changesNothing()
      .record({ cryptoDebitAmount: amount }),

  confirmSaleOrder: (id: string): Promise<T.CryptoConfirmation> =>
    HttpClient.post(`${CRYPTO_URL}/confirm-sale-order/${encodeURIComponent(id)}`).record(),

  getLimits: (): Promise<CryptoLimits> => HttpClient.get(`${CRYPTO_URL}/limits`).record(),

  getMovementsCrypto: (symbol: T.CryptoRate['symbol']): Promise<T.CryptoMovement[]> =>
    HttpClient.get(`${CRYPTO_URL}/movements/${symbol}`).listOrNone(),

  /** Every operation of the customer at once. */
  getReceipts: (): Promise<T.CryptoReceiptItem[]> => HttpClient.get(`${CRYPTO_URL}/movements`).list(),

  /** Writes a receipt to a file and gives its path. */
  async getReceipt(transactionId: string): Promise<string> {
    const url = `${CRYPTO_URL}/receipts/${encodeURIComponent(transactionId)}`;
    const { fileName, content } = await HttpClient.get(url).record<{ fileName: string; content?: string }>();
    return saveDocument(`${fileName}.pdf`, content);
  },

  async getCryptoChart({ criptomoneda, period }: T.CryptoChartRequest): Promise<T.CryptoPricePoint[]> {
    const url = `${CRYPTO_URL}/historical/prices/${criptomoneda}`;
    const points = await HttpClient.get(url, { period }).list<T.CryptoPricePoint>();
    return points.filter(({ averagePrice }) => averagePrice !== undefined);
  },

  isUserEnabledToUseCrypto: (): Promise<boolean> =>
    HttpClient.get(`${CRYPTO_URL}/is-enabled-to-operate`).flag(),
};
