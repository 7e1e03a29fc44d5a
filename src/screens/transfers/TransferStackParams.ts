import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import type { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import type { TransferDestination } from '@/services/TransferService.types';

/** What is known about a transfer before the customer enters its amount. */
export type TransferDraft = {
  destination: TransferDestination;
  /** The customer's account that pays; `undefined` when they have none in that currency. */
  originAccount: SavingAccount | undefined;
  /** Whether the transfer is for a later day. */
  scheduledTransfer?: boolean;
  /** Whether to keep the destination out of the contacts. */
  contactNotVisible?: boolean;
  /** Whether this transfer saves the destination as a new contact. */
  showNewContactAdded?: boolean;
  /** The amount of the past transfer that is repeated. */
  repeatedAmount?: number;
  repeatedTransactionTitle?: string;
};

export type Schedule = {
  /** The first day, "2025-03-10"; empty until the customer has chosen one. */
  day: string;
  type: EnumScheduledTransferType;
};

export type TransferDoneParams = {
  bodyTitle: string;
  bodySubtitle: string;
  currency?: string;
  destinationName: string;
  amount: number;
  /** Saves the receipt to a file and returns its path, or `undefined` when there is none. */
  onCreateReceipt?: () => Promise<string | undefined>;
  showNewContactAdded?: boolean;
  scheduledTransfer?: boolean;
};

export type TransferStackParams = {
  TransfersHomeScreen:
    | {
        /** The tab to open: 0 for the history, 1 for the contacts. */
        showTabIndex?: number;
        /** Whether to unfold the list of scheduled transfers. */
        showTransferParam?: boolean;
        /** The account whose page led here. The screen doesn't use it. */
        account?: SavingAccount;
      }
    | undefined;
  ContactDetailsScreen: Titled & { contact: TransferContact };
  NewBeneficiaryScreen: Titled & {
    currencyCode: string;
    mode?: NewBeneficiaryModes;
    account?: SavingAccount;
    originAccount?: SavingAccount;
  };
  InputContactInformationScreen: Titled & {
    contacts: readonly TransferContact[];
    scheduledTransfer?: boolean;
  };
  ConfirmContactInformationScreen: Titled & {
    destinationAccount: TransferDestination;
    /** Whether the destination isn't among the contacts yet. */
    isNewContact: boolean;
    scheduledTransfer?: boolean;
  };
  TransferScreen: Titled & TransferDraft;
  ScheduledTransferScreen: Titled &
    TransferDraft & {
      originAccount: SavingAccount;
      amount: number;
      /** What the customer chose before going back to correct the amount. */
      schedule?: Schedule | undefined;
      /** Called with each choice, so that it outlives the screen. */
      keepSchedule?: (schedule: Schedule) => void;
    };
  EditScheduledTransferScreen: Titled & { transfer: ScheduledTransferRecord };
  FaqsScheduledTransferScreen: undefined;
  TransfersHistoryScreen: Titled | undefined;
  DoneScreen: DoneScreenParams | undefined;
  TransferDoneScreen: TransferDoneParams;
  ConfirmScreen: ConfirmScreenParams | undefined;
  TransfersConfirmScreen: ConfirmScreenParams | undefined;
  SelectContactTransferScreen: Titled & {
    contacts: readonly TransferContact[];
    scheduledTransfer?: boolean;
  };
  SelectAccountTransferScreen: Titled & { contact: TransferContact; scheduledTransfer?: boolean };
  EditFavouriteContactsScreen: Titled & {
    contacts: readonly TransferContact[];
    accounts: readonly SavingAccount[];
  };
};

type Route = keyof TransferStackParams;

/** The navigation of a transfer screen, which can also open the screens of every other feature. */
export type TransferNavigation<Name extends Route = Route> = StackNavigation<TransferStackParams, Name>;

export type TransferScreenProps<Name extends Route> = StackScreenProps<TransferStackParams, Name>;
