import type { EnumCryptocurrencySymbols, EnumCryptoTyCTypes } from '@/constants/EnumCrypto';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type {
  CryptoGuide,
  CryptoLearningNote,
  CryptoMovement,
  Decimal,
} from '@/services/CryptoService.types';

/** The coin that a screen is about. `amount` is what the customer holds of it; `undefined` while unknown. */
export type CoinParams = Titled & {
  symbol: EnumCryptocurrencySymbols;
  currencyName: string;
  amount: Decimal | undefined;
  /** The price of one coin in pesos. For a trade, it is the purchase or the sale price. */
  rate: Decimal;
};

type CryptoTermsParams = Titled & {
  agreedTerms: Record<EnumCryptoTyCTypes, boolean>;
  /** Prepares the order that was waiting for the terms. Resolves once the customer sees the result. */
  onContinue: () => Promise<void>;
};

type CryptoConfirmParams = Titled & {
  headerLabel: string;
  headerTitle: string;
  confirmDetails: { label: string; value: string }[];
  /** Confirms the order. Resolves whether or not the bank has accepted it. */
  onContinue: () => Promise<void>;
};

export type CryptoDoneParams = {
  headerTitle: string;
  bodyTitle: string;
  footerTitle: string;
  footerSubTitle: string;
  /** Formatted, as in "0,00154321". */
  amount: string;
  symbol: string;
  onCreateReceipt: () => Promise<string | undefined>;
};

/** A note with the colors and the picture of its card. */
export type OpenedNote = CryptoLearningNote & { id: number; backgroundColor: string; imageUrl: string };

export type CryptoStackParams = {
  CryptoMainScreen: Titled | undefined;
  CryptoTermsAndCondMainScreen: CryptoTermsParams;
  CryptoTermsAndCondDetailScreen: CryptoTermsParams & { type: EnumCryptoTyCTypes; agreed: boolean };
  CurrencyHomeScreen: CoinParams;
  CryptoBuyScreen: CoinParams;
  CryptoVideoTutorialsScreen: Titled & { item: CryptoGuide };
  CryptoSellScreen: CoinParams;
  CryptoExchangeConfirmScreen: CryptoConfirmParams;
  CryptoExchangeDoneScreen: CryptoDoneParams;
  CryptoLastMovementsScreen: Titled & {
    symbol: EnumCryptocurrencySymbols;
    movementsCrypto: CryptoMovement[];
  };
  LearningCryptoScreen: Titled & { item: OpenedNote };
};

type Route = keyof CryptoStackParams;

export type CryptoNavigation<Name extends Route = Route> = StackNavigation<CryptoStackParams, Name>;

export type CryptoScreenProps<Name extends Route> = StackScreenProps<CryptoStackParams, Name>;
