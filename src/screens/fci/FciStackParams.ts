import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';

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

export type FciNavigation<Name extends Route = Route> = StackNavigation<FciStackParams, Name>;

export type FciScreenProps<Name extends Route> = StackScreenProps<FciStackParams, Name>;
