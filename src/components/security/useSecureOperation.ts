import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { show } from '@/platform/toast';
import { ServiceError } from '@/services/http/ServiceError';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Operate = (secondFactor: SecondFactorToken | null) => unknown;

/** A failure that nobody has told yet gets the default sheet. */
async function attempt(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch {
    showGenericError();
  }
}

async function makePhoneSecure(code: string): Promise<boolean> {
  try {
    await SecurePhoneService.makePhoneSecure(code);
  } catch (error) {
    const isWrongCode = ServiceError.from(error).code === WRONG_CODE;
    showErrorSheet({
      title: getText('securePhoneModal.errors.phoneSecure'),
      subtitle: isWrongCode ? getText('moreInformation.invalidCode') : undefined,
    });
    return false;
  }
  // It outlasts the operation, and would lie over the buttons of the page that tells how that ended.
  show(getText('securePhoneModal.makePhoneSecure.message'), true, 'top');
  return true;
}

/**
 * Runs an operation with the second factor, one at a time and each once: it may move money. `onDone` follows in every
 * case. An operation that tells its own failure doesn't throw; for any other the default sheet opens.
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
