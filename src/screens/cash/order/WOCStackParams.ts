import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import type { FormattedAccount } from '@/utils/formatAccount';

/** `account` is the account that pays; `undefined` for a customer who has none in pesos. */
type Paying = { title?: string; account: FormattedAccount | undefined };

export type WOCStackParams = {
  WOCMoneyInputScreen: Paying & {
    beneficiary: ExtractionContact;
    /** Whether the contact is new, and saved with the order. */
    saveBeneficiary?: boolean;
  };
  WOCAddBeneficiaryScreen: Paying;
  DoneScreen: DoneScreenParams | undefined;
};

export type WOCScreenProps<Name extends keyof WOCStackParams> = {
  navigation: NativeStackNavigationProp<WOCStackParams, Name>;
  route: RouteProp<WOCStackParams, Name>;
};
