import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { CoinsTransactionsParams } from '@/screens/investments/exchange/CoinsTransactionsParams';
import type { PhoneScreensParams } from '@/screens/onboarding/phone/PhoneScreensParams';
import type { TicketAvailability } from '@/services/EntradaUnoService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import type { ConfirmScreenParams } from './confirm/ConfirmScreen.types';
import type { DoneScreenParams } from './done/DoneScreen.types';
import type { NewDoneScreenParams } from './done/NewDoneScreen.types';

/** The parameters of the screens in the generic stack, which any feature can open. */
export type GenericStackParams = PhoneScreensParams & {
  CoinsTransactionsScreen: CoinsTransactionsParams | undefined;
  SortShortcutsScreen: { title?: string; onPress?: () => void } | undefined;
  ErrorScreen: { screen?: string } | undefined;
  /** Without a CBU it shows the first account in foreign currency. */
  ExchangeScreen: { cbu: string } | undefined;
  DoneScreen: DoneScreenParams | undefined;
  NewDoneScreen: NewDoneScreenParams | undefined;
  ConfirmScreen: ConfirmScreenParams | undefined;
  ExitScreen: undefined;
  StatementsScreen: { account: SavingAccount };
  SecurityAndPrivacyScreen: object | undefined;
  WOCTabStack: object | undefined;
  EntUnoDetailsEventScreen: TicketAvailability | undefined;
  Siglo21InfoScreen: {
    /** Whether a request for the card is stored on this phone. */
    dataCached: boolean;
    /** Whether a request for the card was sent since the app started. */
    newRequestCreditCard: boolean;
    creditCardRequest: () => void;
  };
  ExtractionStack: object | undefined;
  ReceiptsStack: object | undefined;
  ContactStack: object | undefined;
};

export type GenericScreenProps<Name extends keyof GenericStackParams> = NativeStackScreenProps<
  GenericStackParams,
  Name
>;
