import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

/** An amount that may only be simulated leads as far as the confirmation, which says why. */
type SimulationLimits = {
  /** More than the account holds. */
  isSimulate: boolean;
  /** Takes the running deposits over the limit of the app. */
  exceedsLimit: boolean;
};

export type FixedTermsStackParams = {
  /** The menu of the home says which account is open; the customer chooses again here. */
  FixedTermsPendingsScreen: (Titled & { account?: unknown }) | undefined;
  NewFixedTerm: Titled & {
    currency: string;
    /** What already runs, in pesos. Unknown, no limit is checked. */
    capitalSummatory?: number;
    fromSimulateButton?: boolean;
  };
  SelectFixedTermsDuration: Titled &
    SimulationLimits & {
      amountInvestment: number;
      account: SavingAccount;
      fromSimulateButton?: boolean | undefined;
    };
  AnotherFixedTermDuration: Titled & { amountInvestment: number; account: SavingAccount };
  FixedTermsMoreInfoScreen: Titled | undefined;
  FixedTermsUvaScreen: Titled | undefined;
  DoneScreen: CustomDoneScreenParams | undefined;
  ConfirmScreen: ConfirmScreenParams | undefined;
  FixedTermDoneScreen: { fixedTerm: FixedTermSimulationRow; operation: string };
  FixedTermConfirmScreen: Titled &
    SimulationLimits & {
      fixedTerm: FixedTermSimulationRow;
      account: SavingAccount;
    };
};

type Route = keyof FixedTermsStackParams;

export type FixedTermsScreenProps<Name extends Route> = StackScreenProps<FixedTermsStackParams, Name>;
