import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { blueScreen, blueTitle } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { LoanConfirmScreen } from './confirm/LoanConfirmScreen';
import { LoanMainScreen } from './home/LoanMainScreen';
import { newestLoan } from './home/newestLoan';
import type { LoansStackParams } from './LoansStackParams';
import { LoanPaymentScreen } from './payment/LoanPaymentScreen';
import { OtherAmountScreen } from './payment/OtherAmountScreen';
import { RefinancingOfferScreen } from './refinancing/RefinancingOfferScreen';
import { LoanCreateScreen } from './simulation/LoanCreateScreen';
import { LoansInfoScreen } from './simulation/LoansInfoScreen';
import { titleOf } from './titleOf';
import { LoanEmailValidationScreen } from './validation/LoanEmailValidationScreen';
import { LoanSmsValidationScreen } from './validation/LoanSmsValidationScreen';

const Stack = createStack<LoansStackParams>();

/** The screens to request, take and pay personal loans and refinancings. */
export default function LoansStack() {
  const loans = getText('loans.personalLoans');
  const verification = getText('loans.securityVerify');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="LoanMainScreen"
        component={LoanMainScreen}
        options={({ route }) => blueTitle(titleOf(newestLoan(route.params?.loans)?.module))}
      />
      <Stack.Screen {...titledScreen({ RefinancingOfferScreen }, getText('refinancing.title'))} />
      <Stack.Screen {...titledScreen({ LoanCreateScreen }, loans)} />
      <Stack.Screen {...titledScreen({ LoansInfoScreen }, loans)} />
      <Stack.Screen
        name="OtherAmountScreen"
        component={OtherAmountScreen}
        options={({ route }) => blueTitle(titleOf(route.params.loan.module))}
      />
      <Stack.Screen
        name="LoanPaymentScreen"
        component={LoanPaymentScreen}
        options={({ route }) => blueTitle(titleOf(route.params.loan.module))}
      />
      <Stack.Screen
        name="LoanConfirmScreen"
        component={LoanConfirmScreen}
        options={({ route }) => blueTitle(titleOf(route.params.loanType))}
      />
      <Stack.Screen {...titledScreen({ LoanEmailValidationScreen }, verification)} />
      <Stack.Screen {...titledScreen({ LoanSmsValidationScreen }, verification)} />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, loans)} />
      <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
