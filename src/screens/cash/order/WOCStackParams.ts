import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { Titled } from '@/navigation/StackScreen.types';
import type { ExtractionContact } from '@/services/CashExtractionService.types';

export type WOCStackParams = {
  WOCMoneyInputScreen: Titled & {
    beneficiary: ExtractionContact;
    /** Whether the contact is new, and saved with the order. */
    saveBeneficiary?: boolean;
  };
  WOCAddBeneficiaryScreen: Titled | undefined;
  DoneScreen: DoneScreenParams | undefined;
};

export type WOCScreenProps<Name extends keyof WOCStackParams> = {
  navigation: NativeStackNavigationProp<WOCStackParams, Name>;
  route: RouteProp<WOCStackParams, Name>;
};
