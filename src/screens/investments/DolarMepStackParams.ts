import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import type { StackNavigation, StackScreenProps } from '@/navigation/StackScreen.types';

/** A screen whose header shows this title. */
type Titled = { title?: string; headerTitleColor?: string };

/** The result of an accreditation: the dollars are on their way into the account. */
export type DollarMepDoneScreenParams = {
  headerTitle: string;
  bodyTitle: string;
  bodySubtitle?: string;
  operation: 'BUY' | 'SELL' | 'ACCREDIT';
  originAmount?: number;
  /** Formatted, as in "1.234,50". */
  destinationAmount: string;
  /** Whether the dollars are settled at once, not in a day. */
  immediate: boolean;
};

export type DolarMepStackParams = {
  /** The last three params come from links: the hub opens the product by itself, as soon as the customer may use it. */
  InvestmentSelectorScreen:
    | (Titled & { fromDL?: boolean; goToTarget?: string; fciFromDL?: boolean })
    | undefined;
  CreateInvestmentsAccount: Titled | undefined;
  DolarMepMainScreen: (Titled & { goToTarget?: string | undefined }) | undefined;
  DolarMepSellScreen: Titled & { sellPrice: number };
  /** `purchasePrice` is the price for the chosen settlement term. */
  DolarMepBuyScreen: Titled & { purchasePrice: number; purchase48Price: number; immediate?: boolean };
  /** `onPressFilter` opens the filter from the header. The screen itself sets it. */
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
