import type { PaymentModes } from '@/constants/PaymentModes';
import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { StackNavigation, StackScreenProps } from '@/navigation/StackScreen.types';
import type { ServiceDebt, ServiceOrganization } from '@/services/PaymentService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

/** The text in the header's search field. */
type Searched = { searchText?: string };
type Paid = { service: ServiceDebt; account: SavingAccount };

export type PaymentsStackParams = {
  PaymentsScreen: Searched | undefined;
  /** Lists the entries of `parent`. Without one, lists the sectors. */
  AddServiceListScreen: Searched & { mode: PaymentModes; parent?: ServiceOrganization };
  AddServiceScreen: { mode: PaymentModes; organization: ServiceOrganization };
  SelectPaymentScreen: Paid;
  /** `withNoAmount`: whether nothing is due, so that the customer can pay any amount. */
  DiferentAmountScreen: Paid & { withNoAmount?: boolean };
  DoneScreen: DoneScreenParams | undefined;
  ConfirmScreen: ConfirmScreenParams | undefined;
};

type Route = keyof PaymentsStackParams;

export type PaymentsNavigation<Name extends Route = Route> = StackNavigation<PaymentsStackParams, Name>;

export type PaymentsScreenProps<Name extends Route> = StackScreenProps<PaymentsStackParams, Name>;
