import type { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import type { TransferDestination } from '@/services/TransferService.types';

/** What is known of a transfer when its amount is asked for. */
export type TransferDraft = {
  destination: TransferDestination;
  /** Which of the customer's accounts pays. Nothing when there is none in that currency. */
  originAccount: SavingAccount | undefined;
  /** To be made on a later day. */
  scheduledTransfer?: boolean;
  /** The destination is not to appear among the contacts. */
  contactNotVisible?: boolean;
  /** This transfer saves the destination as a contact. */
  showNewContactAdded?: boolean;
  /** Of the past transfer that is made once more. */
  repeatedAmount?: number;
  repeatedTransactionTitle?: string;
};

export type TransferDoneParams = {
  bodyTitle: string;
  bodySubtitle: string;
  currency?: string;
  destinationName: string;
  amount: number;
  /** Writes the receipt to a file and gives its path, or nothing when there is none to be had. */
  onCreateReceipt?: () => Promise<string | undefined>;
  showNewContactAdded?: boolean;
  scheduledTransfer?: boolean;
};

export type TransferStackParams = {
  TransfersHomeScreen:
    | {
        /** 0 is the history, 1 the contacts. */
        showTabIndex?: number;
        /** Opens the list of scheduled transfers. */
        showTransferParam?: boolean;
        /** The account of the page that it was opened from. */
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
    /** It isn't among the contacts. */
    isNewContact: boolean;
    scheduledTransfer?: boolean;
  };
  TransferScreen: Titled & TransferDraft;
  ScheduledTransferScreen: Titled & TransferDraft & { originAccount: SavingAccount; amount: number };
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

/** From the transfers every place of the app can be reached. */
export type TransferNavigation<Name extends Route = Route> = StackNavigation<TransferStackParams, Name>;

export type TransferScreenProps<Name extends Route> = StackScreenProps<TransferStackParams, Name>;
