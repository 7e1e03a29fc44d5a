import { useState } from 'react';

import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';

import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { billConfirmation } from './billConfirmation';

/** The last look at a bill before it is paid. */
export function ConfirmPaymentPMCScreen({
  navigation,
  route,
}: PaymentsPMCScreenProps<'ConfirmPaymentScreen'>) {
  const { organization, invoice } = route.params;
  const [dataScreen] = useState(() => billConfirmation({ organization, invoice, navigation }));
  return <ConfirmScreen route={{ params: { dataScreen } }} />;
}
