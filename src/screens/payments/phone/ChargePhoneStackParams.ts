import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { StackNavigation, StackScreenProps } from '@/navigation/StackScreen.types';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

/** What the customer types a phone number for. */
type NumberPurpose =
  /** The number gets a top-up. */
  | { purpose: 'charge' }
  /** The number is saved, without a top-up. */
  | { purpose: 'add' }
  /** The number replaces that of the saved `contact`. */
  | { purpose: 'edit'; contact: PhoneTopUpContact };

export type ChargePhoneStackParams = {
  /** `searchText` is the text in the header's search field. */
  ChargePhoneMainScreen: { searchText?: string } | undefined;
  AddPhoneScreen: NumberPurpose & {
    /** The phone company, which the customer chose on the page before. */
    provider: string;
    phoneNumber?: string;
    phoneOwnerFullName?: string | undefined;
  };
  /** `newPhoneNumber` and `newProvider` are what the customer has changed so far. */
  EditContact: { contact: PhoneTopUpContact; newPhoneNumber?: string; newProvider?: string };
  ConfirmScreen: ConfirmScreenParams | undefined;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
};

type Route = keyof ChargePhoneStackParams;

export type ChargePhoneNavigation<Name extends Route = Route> = StackNavigation<ChargePhoneStackParams, Name>;

export type ChargePhoneScreenProps<Name extends Route> = StackScreenProps<ChargePhoneStackParams, Name>;
