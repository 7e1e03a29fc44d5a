import type { EnumCryptocurrencySymbols, EnumCryptoTyCTypes } from '@/constants/EnumCrypto';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type {
  CryptoGuide,
  CryptoLearningNote,
  CryptoMovement,
  Decimal,
} from '@/services/CryptoService.types';

/** A coin as the customer sees it on the way: `amount` is what they hold. */
export type CoinParams = Titled & {
  symbol: EnumCryptocurrencySymbols;
  currencyName: string;
  amount: Decimal;
  /** Pesos for one coin: on a trade, the price of that trade. */
  rate: Decimal;
};

type CryptoTermsParams = Titled & {
  agreedTerms: Record<EnumCryptoTyCTypes, boolean>;
  /** Prepares the order that was waiting; ends when the customer sees what became of it. */
  onContinue: () => Promise<void>;
};

type CryptoConfirmParams = Titled & {
  headerLabel: string;
  headerTitle: string;
  confirmDetails: { label: string; value: string }[];
  /** Confirms the order; ends whether or not the bank took it. */
  onContinue: () => Promise<void>;
};

export type CryptoDoneParams = {
  headerTitle: string;
  bodyTitle: string;
  footerTitle: string;
  footerSubTitle: string;
  /** As it is read: "0,00154321". */
  amount: string;
  symbol: string;
  onCreateReceipt: () => Promise<string | undefined>;
};

/** A note with what its card showed of it. */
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
