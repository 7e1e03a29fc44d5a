import { uniqueId } from './device';
import { installId } from './installId';
import { report } from './practiceBank';

export type Revenue = { amount: number; currency: string };

/** The attribution service: which campaign brought an installation. */
export const attribution = {
  start: (appToken: string, environment: 'production' | 'sandbox'): void =>
    report('attribution', 'start', { appToken, environment }),
  trackEvent: (eventToken: string, revenue?: Revenue): void => report('attribution', eventToken, revenue),
  /** The installation as the campaigns know it. */
  getAttributionId: (): Promise<string | undefined> => installId('ATTRIBUTION_ID'),
  /** The phone as the service knows it. */
  getDeviceId: (): Promise<string | undefined> => uniqueId(),
};
