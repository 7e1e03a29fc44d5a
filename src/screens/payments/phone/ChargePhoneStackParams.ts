import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { StackNavigation, StackScreenProps } from '@/navigation/StackScreen.types';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

/** What becomes of a number once it is typed. */
type NumberPurpose =
  /** It is topped up. */
  | { purpose: 'charge' }
  /** It is saved, and nothing else. */
  | { purpose: 'add' }
  /** It takes the place of a saved one. */
  | { purpose: 'edit'; contact: PhoneTopUpContact };

export type ChargePhoneStackParams = {
  /** What is looked for, from the header. */
  ChargePhoneMainScreen: { searchText?: string } | undefined;
  AddPhoneScreen: NumberPurpose & {
    /** The company that was chosen before. */
    provider: string;
    phoneNumber?: string;
  };
  /** `newPhoneNumber` and `newProvider` are what the customer has changed so far. */
  EditContact: { contact: PhoneTopUpContact; newPhoneNumber?: string; newProvider?: string };
  ConfirmScreen: ConfirmScreenParams | undefined;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
};

type Route = keyof ChargePhoneStackParams;

export type ChargePhoneNavigation<Name extends Route = Route> = StackNavigation<ChargePhoneStackParams, Name>;

export type ChargePhoneScreenProps<Name extends Route> = StackScreenProps<ChargePhoneStackParams, Name>;
