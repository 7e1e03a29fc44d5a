import { LUMONET_URL } from '@/constants/config';
import { versionName } from '@/platform/device';

import { HttpClient } from './http/HttpClient';

export const VersionStatus = {
  suggestedUpgrade: 'SUGGESTED_UPGRADE',
  authorized: 'AUTHORIZED',
  blocked: 'BLOCKED',
} as const;
export type VersionStatus = (typeof VersionStatus)[keyof typeof VersionStatus];

export type VersionCheckResult = {
  status: VersionStatus;
  description: string;
  /** What the newer version brings, a line each. */
  features: string[];
};

export const VersionService = {
  /** Asks the bank whether this version of the app may still be used, or should be updated. */
  checkVersion: (): Promise<VersionCheckResult> =>
    HttpClient.get(`${LUMONET_URL}api/v1/version/${encodeURIComponent(versionName)}/validate`).record(),
};
