import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { RootStackParams } from '@/navigation/RootStackParams';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';

type Titled = { title?: string };
type OfFund = Titled & { data: { species: string } };

export type FciStackParams = {
  FciMainScreen: Titled | undefined;
  FciFundListScreen: Titled | undefined;
  FciMyFundScreen: Titled & { data: FciTenureItem };
  FciOverallPerformanceScreen: Titled | undefined;
  FciFundScreen: Titled & { fciSpecie: string };
  FciFundDetailScreen: Titled & { data: FciFund };
  FciMovementsScreen: Titled | undefined;
  FciEnterAmountInvestScreen: OfFund;
  FciEnterAmountWithdrawScreen: OfFund;
  ConfirmScreen: ConfirmScreenParams | undefined;
  FaqsFciScreen: undefined;
  HowToInvestFciScreen: undefined;
  FciResumeScreen: Titled | undefined;
  FciReceiptsScreen: Titled | undefined;
};

type Route = keyof FciStackParams;

export type FciNavigation<Name extends Route = Route> = CompositeNavigationProp<
  NativeStackNavigationProp<FciStackParams, Name>,
  NativeStackNavigationProp<RootStackParams>
>;

export type FciScreenProps<Name extends Route> = {
  navigation: FciNavigation<Name>;
  route: RouteProp<FciStackParams, Name>;
};
