import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, Clock, CodeVerificator } from '@/components';
import type { ClockHandle } from '@/components/progress/Clock';
import { CHAT_URL, RUNNING_TEST } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { openUrl } from '@/platform/open';
import { ServiceError } from '@/services/http/ServiceError';
import { loanProofs } from '@/services/loanProofs';
import { SecondFactorService } from '@/services/SecondFactorService';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import Toast from '@/utils/Toast';
import { formatPhone } from '@/utils/texts';
import { useLoading } from '@/utils/useLoading';

import type { LoansScreenProps } from '../LoansStackParams';
import { CodeStep } from './CodeStep';
import { LoanContactUsBottomModal } from './LoanContactUsBottomModal';

const LENGTH = 4;
const SECONDS = 50;
/** The status codes by which the bank says that it can't use the customer's phone number. */
const UNUSABLE_PHONE: readonly unknown[] = [422, 502, 409];
/** Some banks answer a wrong code so, although the status usually means that a server is down. */
const WRONG_CODE_STATUS = 502;

async function prove(code: string): Promise<void> {
  const { token } = await SecondFactorService.validateSmsCode({ code });
  Toast.show(getText('loans.normativaBCRA.successValidation'));
  await loanProofs.keepSms(token);
}

/** Asks for the second code, which proves the phone number, and then takes the loan. */
export function LoanSmsValidationScreen({ navigation, route }: LoansScreenProps<'LoanSmsValidationScreen'>) {
  const { userPhone, constitute, track } = route.params;
  const clock = useRef<ClockHandle>(null);
  const [code, setCode] = useState('');
  /** The last correct code. A code works only once, so another try to take the loan uses the proof that is kept. */
  const [proved, setProved] = useState<string>();
  const { loading: isSending, waitFor: waitForCode } = useLoading();
  const { loading: isTaking, waitFor: waitForLoan } = useLoading();
  const [canResend, setCanResend] = useState(false);
  const [isPhoneUnusable, setPhoneUnusable] = useState(false);

  function tell(error: unknown) {
    if (!navigation.isFocused()) return;
    if (UNUSABLE_PHONE.includes(ServiceError.from(error).status)) setPhoneUnusable(true);
    else showGenericError();
  }

  function tellOfCode(error: unknown) {
    if (!navigation.isFocused()) return;
    const { isUnclear, status } = ServiceError.from(error);
    if (isUnclear && status !== WRONG_CODE_STATUS) showGenericError();
    else {
      const title = getText('loans.emailCode.errorTitle');
      const subtitle = getText('loans.smsCode.errorSubtitle');
      showErrorSheet({ title, subtitle });
    }
  }

  function awaitCode() {
    clock.current?.start(SECONDS);
    setCanResend(false);
  }

  const send = () =>
    void waitForCode(
      inTime(briefly(SecondFactorService.sendSmsCode)).then(
        awaitCode,
        // When only the answer is late, the code may have arrived.
        (error) => (error instanceof ServiceError ? tell(error) : awaitCode()),
      ),
    );
  const sendFirst = useEffectEvent(send);
  useEffect(() => sendFirst(), []);

  const takeLoan = () => constitute(() => setProved(undefined));

  async function takeFirst() {
    clock.current?.stop();
    setProved(code);
    await takeLoan();
  }

  function goOn() {
    track();
    void waitForLoan(code === proved ? takeLoan() : prove(code).then(takeFirst, tellOfCode));
  }

  function contact() {
    setPhoneUnusable(false);
    void openUrl(CHAT_URL);
  }

  return (
    <>
      <HoldBack while={isTaking} />
      <CodeStep
        title={getText('loans.smsCode.title')}
        text={
          userPhone.number ? (
            <>
              <BodyText text={`${getText('loans.smsCode.text')}\n`} />
              <BodyText semiBold text={formatPhone(userPhone)} />
            </>
          ) : null
        }
        step={getText('loans.smsCode.step')}
        loading={isSending || isTaking}
        onResend={canResend ? send : undefined}
        onContinue={code.length < LENGTH ? undefined : goOn}
        testID="LoanSmsValidationScreen"
      >
        <CodeVerificator length={LENGTH} onCodeChange={setCode} />
        {RUNNING_TEST ? null : (
          <View style={styles.clock}>
            <Clock ref={clock} clockTimeout={SECONDS} onFinish={() => setCanResend(true)} />
          </View>
        )}
      </CodeStep>
      <LoanContactUsBottomModal
        visible={isPhoneUnusable}
        onClose={() => setPhoneUnusable(false)}
        onPrimary={contact}
      />
    </>
  );
}

const styles = StyleSheet.create({ clock: { alignItems: 'center', marginTop: 16 } });
