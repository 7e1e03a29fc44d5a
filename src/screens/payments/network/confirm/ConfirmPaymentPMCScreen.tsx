import { useState } from 'react';

import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';

import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { billConfirmation } from './billConfirmation';

/** The page that confirms the payment of a bill. */
export function ConfirmPaymentPMCScreen({
  navigation,
  route,
}: PaymentsPMCScreenProps<'ConfirmPaymentScreen'>) {
  const { organization, invoice } = route.params;
  const [dataScreen] = useState(() => billConfirmation({ organization, invoice, navigation }));
  return <ConfirmScreen route={{ params: { dataScreen } }} />;
}
