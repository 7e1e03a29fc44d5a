import { INTERNAL_ERROR_MODAL_SHOWED_COUNT } from '@/constants/storageKeys';
import { crashReports } from '@/platform/crashReports';
import * as storage from '@/platform/storage';
import { handleEdgeServiceError } from '@/services/handleEdgeServiceError';
import { ServiceError } from '@/services/http/ServiceError';
import { callOffLogin } from '@/services/session/awaitedLogin';
import { endSession } from '@/services/session/endSession';
import { isAtLogin } from '@/services/session/isAtLogin';
import { leaveSession } from '@/services/session/leaveSession';
import { type VersionCheckResult, VersionService, VersionStatus } from '@/services/VersionService';
import { AppActions } from '@/store/appSlice';
import { isOrdering } from '@/store/ordersOnTheWay';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';

import type { ShowNotice } from '../LoginNotice';
import { showInternalError } from '../showInternalError';

const ATTEMPTS = 3;

async function ask(attempts: number): Promise<VersionCheckResult> {
  try {
    return await VersionService.checkVersion();
  } catch (error) {
    if (attempts === 1) throw error;
    return ask(attempts - 1);
  }
}

function explain(error: unknown, showNotice: ShowNotice): void {
  if (ServiceError.from(error).status === 0) {
    crashReports.recordError('Service Error: Check version network error');
    showNotice('network');
  } else if (handleEdgeServiceError(error)) {
    crashReports.recordError('Service Error: Check version internal error');
    void showInternalError();
  }
}

/** Keeps customers out of a version that may no longer be used, also if the answer came after the login. */
function block(update: VersionCheckResult): void {
  AppActions.setRequiredUpdate({ requiredUpdate: update });
  if (SessionStore.user.token) {
    if (!isOrdering()) endSession(); // or nobody would read whether the money went out
  } else {
    callOffLogin(); // one in progress would replace this page, and the notice with it
    void leaveSession();
    AppActions.hideVideoLoader();
  }
}

function take(answer: VersionCheckResult): VersionStatus {
  storage.setItem(INTERNAL_ERROR_MODAL_SHOWED_COUNT, '1').catch(noop);
  if (answer.status === VersionStatus.blocked) block(answer);
  return answer.status;
}

/** Checks whether this version of the app may be used. `update` is set once the bank requires a newer one. */
export function useCheckVersion(showNotice: ShowNotice) {
  const update = useStore((state) => state.app.requiredUpdate);

  /**
   * Resolves to `failed` if the check failed, which it has then explained to the customer, and to `late` if the bank takes
   * too long. A late failure is never shown, but a late answer may still require a newer version.
   */
  async function checkVersion(): Promise<VersionStatus | 'failed' | 'late'> {
    let isLate = false;
    const check = ask(ATTEMPTS).then(take, (error) => {
      if (!isLate && isAtLogin()) explain(error, showNotice);
      return 'failed' as const;
    });
    return inTime(check).catch(() => {
      isLate = true;
      return 'late';
    });
  }

  return { update, checkVersion };
}
