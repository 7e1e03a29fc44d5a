import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import type { StackNavigation, StackScreenProps } from '@/navigation/StackScreen.types';

/** A screen whose header shows this title. */
type Titled = { title?: string; headerTitleColor?: string };

/** An accreditation that the bank has taken. */
export type DollarMepDoneScreenParams = {
  headerTitle: string;
  bodyTitle: string;
  bodySubtitle?: string;
  operation: 'BUY' | 'SELL' | 'ACCREDIT';
  originAmount?: number;
  /** As it is read: "1.234,50". */
  destinationAmount: string;
  /** Settled at once, not in a day. */
  immediate: boolean;
};

export type DolarMepStackParams = {
  /** The three flags come from links: the hub goes on by itself as soon as the customer may. */
  InvestmentSelectorScreen:
    | (Titled & { fromDL?: boolean; goToTarget?: string; fciFromDL?: boolean })
    | undefined;
  CreateInvestmentsAccount: Titled | undefined;
  DolarMepMainScreen: (Titled & { goToTarget?: string | undefined }) | undefined;
  DolarMepSellScreen: Titled & { sellPrice: number };
  /** `purchasePrice` is that of the chosen term. */
  DolarMepBuyScreen: Titled & { purchasePrice: number; purchase48Price: number; immediate?: boolean };
  /** The screen gives the header what its filter opens. */
  Receipts: (Titled & { onPressFilter?: () => void }) | undefined;
  Summary: Titled | undefined;
  DollarMepDoneScreen: DollarMepDoneScreenParams;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
  CustomErrorScreen: CustomErrorScreenParams | undefined;
  ConfirmScreen: ConfirmScreenParams | undefined;
  DolarMepFaqsScreen: Titled & { automaticAccreditation: boolean };
  VariationFaqsScreen: Titled | undefined;
  WithdrawFaqsScreen: Titled | undefined;
  InvestorProfileIntroScreen: (Titled & { annualRenewal?: boolean; voluntaryRenewal?: boolean }) | undefined;
  InvestorProfileTestScreen: Titled | undefined;
  InvestorProfileProcessingScreen: Titled | undefined;
  InvestorProfileResultsScreen: (Titled & { fromOptions?: boolean }) | undefined;
  InvestorProfileOptionsScreen: Titled | undefined;
};

type Route = keyof DolarMepStackParams;

export type DolarMepNavigation<Name extends Route = Route> = StackNavigation<DolarMepStackParams, Name>;

export type DolarMepScreenProps<Name extends Route> = StackScreenProps<DolarMepStackParams, Name>;
