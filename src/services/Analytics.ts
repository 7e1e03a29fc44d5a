import type { AnalyticsEvent } from '@/constants/Events';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import type { EngagementService } from '@/platform/engagement';
import { socialEvents } from '@/platform/socialEvents';
import { Logger } from '@/utils/Logger';

let engagement: EngagementService | undefined;

function send({ analyticsName, socialName, engagementName, attributionToken, param }: AnalyticsEvent): void {
  const { revenue, currency } = param;
  const paid =
    revenue === undefined || currency === undefined
      ? undefined
      : { amount: Number(revenue), currency: String(currency) };
  analytics.logEvent(analyticsName);
  socialEvents.logEvent(socialName, param);
  if (attributionToken) attribution.trackEvent(attributionToken, paid);
  if (engagementName) engagement?.recordEvent(engagementName, param);
}

/** Reports events to four analytics services. Nothing waits for it, and it never throws. */
export const Analytics = {
  /** Adds the fourth service during the app's start. Earlier events only reach the other three. */
  setEngagementService(service: EngagementService): void {
    engagement = service;
  },
  /** Takes an entry of `Events`, or a copy with its own `param`. Never put a document, account or token into it. */
  track(event: AnalyticsEvent): void {
    try {
      send(event);
    } catch (error) {
      Logger.log('e.toString', String(error));
    }
  },
};
