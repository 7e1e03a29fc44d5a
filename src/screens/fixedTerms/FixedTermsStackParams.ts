import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

type Simulation = {
  /** Whether the customer asked for a simulation. The confirmation then tells them first that it is over. */
  fromSimulateButton?: boolean | undefined;
};

/** The reasons why an amount can only be simulated. The confirmation explains them instead of making a deposit. */
type SimulationLimits = {
  /** Whether the amount exceeds the account's balance. */
  isSimulate: boolean;
  /** Whether the amount would bring the active deposits over the app's limit. */
  exceedsLimit: boolean;
};

export type FixedTermsStackParams = {
  /** `account` comes from the home's menu but isn't used: customers choose the account on this screen. */
  FixedTermsPendingsScreen: (Titled & { account?: unknown }) | undefined;
  NewFixedTerm: Titled &
    Simulation & {
      currency: string;
      /** Identifies the account that pays. Default: the first in the currency. */
      cbu?: string;
      /** The sum of the active deposits in pesos. While it is unknown, no limit is checked. */
      capitalSummatory?: number;
    };
  SelectFixedTermsDuration: Titled &
    Simulation &
    SimulationLimits & { amountInvestment: number; account: SavingAccount };
  AnotherFixedTermDuration: Titled & { amountInvestment: number; account: SavingAccount };
  FixedTermsMoreInfoScreen: Titled | undefined;
  FixedTermsUvaScreen: Titled | undefined;
  DoneScreen: CustomDoneScreenParams | undefined;
  ConfirmScreen: ConfirmScreenParams | undefined;
  FixedTermDoneScreen: { fixedTerm: FixedTermSimulationRow; operation: string };
  FixedTermConfirmScreen: Titled &
    Simulation &
    SimulationLimits & { fixedTerm: FixedTermSimulationRow; account: SavingAccount };
};

type Route = keyof FixedTermsStackParams;

export type FixedTermsScreenProps<Name extends Route> = StackScreenProps<FixedTermsStackParams, Name>;
