import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { show } from '@/platform/toast';
import { ServiceError } from '@/services/http/ServiceError';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Operate = (secondFactor: SecondFactorToken | null) => unknown;

/** Runs an operation, and shows the general error sheet if it throws. */
async function attempt(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch {
    showGenericError();
  }
}

async function makePhoneSecure(code: string): Promise<boolean> {
  try {
    await inTime(SecurePhoneService.makePhoneSecure(code)); // a key that comes later still serves the next operation
  } catch (error) {
    const isWrongCode = ServiceError.from(error).code === WRONG_CODE;
    showErrorSheet({
      title: getText('securePhoneModal.errors.phoneSecure'),
      subtitle: isWrongCode ? getText('moreInformation.invalidCode') : undefined,
    });
    return false;
  }
  // At the top, because this notice outlasts the operation and would cover the buttons of the result page.
  show(getText('securePhoneModal.makePhoneSecure.message'), true, 'top');
  return true;
}

/**
 * Runs an operation with the second factor, never two at a time. Never retries it, since it may move money. Always
 * calls `onDone` afterwards. If `operate` throws, the general error sheet shows, so it must catch what it shows itself.
 */
export function useSecureOperation(operate: Operate, onDone: () => void) {
  const { running: processingOperation, runAlone } = useOneAtATime();
  const run = (work: () => unknown) => runAlone(() => attempt(work).then(onDone));

  return {
    processingOperation,
    handlePhoneSecureOperation: () => void run(() => operate(null)),
    handleSecondFactorOperation: (code: string) =>
      void run(() => operate({ token: code, value: SessionStore.user.email, channel: 'EMAIL' })),
    handleMakePhoneSecureAndOperate: (code: string) =>
      void run(async () => {
        if (await makePhoneSecure(code)) await operate(null);
      }),
  };
}
