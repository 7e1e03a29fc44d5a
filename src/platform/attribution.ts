import { uniqueId } from './device';
import { installId } from './installId';
import { report } from './practiceBank';

export type Revenue = { amount: number; currency: string };

/** The attribution service, which tells from which campaign an installation came. */
export const attribution = {
  start: (appToken: string, environment: 'production' | 'sandbox'): void =>
    report('attribution', 'start', { appToken, environment }),
  trackEvent: (eventToken: string, revenue?: Revenue): void => report('attribution', eventToken, revenue),
  /** The id of this installation for the campaigns. */
  getAttributionId: (): Promise<string | undefined> => installId('ATTRIBUTION_ID'),
  /** The id of the phone for the service. */
  getDeviceId: (): Promise<string | undefined> => uniqueId(),
};
