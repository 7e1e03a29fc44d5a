import { useState } from 'react';

import { INTERNAL_ERROR_MODAL_SHOWED_COUNT } from '@/constants/storageKeys';
import { crashReports } from '@/platform/crashReports';
import * as storage from '@/platform/storage';
import { handleEdgeServiceError } from '@/services/handleEdgeServiceError';
import { ServiceError } from '@/services/http/ServiceError';
import { type VersionCheckResult, VersionService, VersionStatus } from '@/services/VersionService';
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

/** Checks whether this version of the app may be used. `update` is set once the bank requires a newer one. */
export function useCheckVersion(showNotice: ShowNotice) {
  const [update, setUpdate] = useState<VersionCheckResult>();

  /** Resolves to `undefined` if the check failed, which it has then explained to the customer. */
  async function checkVersion(): Promise<VersionStatus | undefined> {
    const answer = await ask(ATTEMPTS).catch((error) => explain(error, showNotice));
    if (!answer) return undefined;
    storage.setItem(INTERNAL_ERROR_MODAL_SHOWED_COUNT, '1').catch(noop);
    if (answer.status === VersionStatus.blocked) setUpdate(answer);
    return answer.status;
  }

  return { update, checkVersion };
}
