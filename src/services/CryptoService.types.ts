import type { CurrenciesISOData } from '@/constants/currencies';
import type {
  EnumCryptocurrencySymbols,
  EnumCryptoGuides,
  EnumCryptoLearning,
  EnumTypeChartSearch,
} from '@/constants/EnumCrypto';

/** Amounts and prices come as numbers or as texts with a decimal point. */
export type Decimal = number | string;

type CoinSymbol = EnumCryptocurrencySymbols;

/** A coin with its price in pesos. */
export type CryptoRate = {
  symbol: CoinSymbol;
  name: string;
  rate: Decimal;
  /** The price that the customer gets when selling. */
  saleRate: Decimal;
  assetVariation: { tendencyIndicator: string; percentage?: Decimal };
};

export type CryptoBalance = { symbol: CoinSymbol; amount: Decimal };
export type CryptoQuote = { saleRate: Decimal; purchaseRate: Decimal };

export type CryptoPurchaseRequest = {
  symbol: CoinSymbol;
  /** With two decimals. */
  arsAmount: number;
};
export type CryptoSaleRequest = {
  symbol: CoinSymbol;
  /** Coins, with eight decimals. */
  amount: number;
};

/** A quote, valid for a short while. */
export type CryptoPurchaseOrder = {
  id: string;
  rate: Decimal;
  cryptoCreditAmount: Decimal;
  arsDebitAmount: Decimal;
};
export type CryptoSaleOrder = {
  id: string;
  rate: Decimal;
  arsCreditAmount: Decimal;
  cryptoDebitAmount: Decimal;
};

/** The order was carried out only if `creditAmount` is there. */
export type CryptoConfirmation = {
  creditAmount?: Decimal;
  debitAmount: Decimal;
  rate?: Decimal;
  /** Identifies the receipt. */
  transactionId: string;
};

/** "BUY" is a purchase, anything else a sale. */
export type CryptoMovement = { operationType: string; operationDate: string; cryptoAmount: Decimal };

export type CryptoReceiptItem = {
  id: string;
  operationDate: string;
  originAmount: Decimal;
  originSymbol: keyof typeof CurrenciesISOData;
  destinationAmount: Decimal;
  destinationSymbol: keyof typeof CurrenciesISOData;
};

export type CryptoGuide = { type: EnumCryptoGuides; videoUrl: string; imageUrl: string };

export type CryptoPricePoint = { averagePrice: Decimal; date: string };
export type CryptoChartRequest = { criptomoneda: CoinSymbol; period: EnumTypeChartSearch };

export type CryptoLearningNote = {
  learningType: EnumCryptoLearning;
  title: string;
  /** In minutes. */
  readingTime: number;
  /** Markdown. */
  content: string;
};
