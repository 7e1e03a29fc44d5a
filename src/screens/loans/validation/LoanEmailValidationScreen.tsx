import { useState } from 'react';

import { SecondFactorCodeInput } from '@/components';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { loanProofs } from '@/services/loanProofs';
import { SecondFactorService } from '@/services/SecondFactorService';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import Toast from '@/utils/Toast';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { LoansScreenProps } from '../LoansStackParams';
import { CodeStep } from './CodeStep';

const LENGTH = 8;

async function prove(code: string): Promise<void> {
  const { email } = SessionStore.user;
  const { token } = await SecondFactorService.validateSecondFactor({
    token: code,
    value: email,
    channel: 'EMAIL',
  });
  await loanProofs.keepEmail(token);
}

function explain(error: unknown) {
  if (ServiceError.from(error).isUnclear) return showGenericError();
  const title = getText('loans.emailCode.errorTitle');
  const subtitle = getText('loans.emailCode.errorSubtitle');
  showErrorSheet({ title, subtitle });
}

/** Asks for the first code, which proves the e-mail address. The previous screen has sent it. */
export function LoanEmailValidationScreen({
  navigation,
  route,
}: LoansScreenProps<'LoanEmailValidationScreen'>) {
  const [code, setCode] = useState('');
  const { loading, waitFor } = useLoading();

  const resend = () =>
    whileHere(waitFor(inTime(briefly(SecondFactorService.sendSecondFactor)))).then(
      () => Toast.show(getText('payments.codeHasBeenSent')),
      // When only the answer is late, the code may have arrived: the customer can type it.
      (error) => error instanceof ServiceError && showGenericError(),
    );

  const check = () =>
    whileHere(waitFor(prove(code))).then(
      () => navigation.navigate('LoanSmsValidationScreen', route.params),
      explain,
    );

  return (
    <CodeStep
      title={getText('loans.emailCode.title')}
      text={getText('loans.emailCode.text')}
      step={getText('loans.emailCode.step')}
      loading={loading}
      onResend={() => void resend()}
      onContinue={code.length < LENGTH ? undefined : () => void check()}
      testID="LoanEmailValidationScreen"
    >
      <SecondFactorCodeInput length={LENGTH} onCodeChange={setCode} />
    </CodeStep>
  );
}
