import { closeModals } from '@/components/modals/openModals';
import { ATTRIBUTION_APP_TOKEN } from '@/constants/config';
import { IsCloseSession } from '@/constants/storageKeys';
import DeepLinks from '@/navigation/links/DeepLinks';
import { attribution } from '@/platform/attribution';
import { engagement } from '@/platform/engagement';
import { initialLink } from '@/platform/links';
import { forgetPhotos } from '@/platform/photoCache';
import { setBackgroundHandler } from '@/platform/push';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { Request } from '@/services/http/Request';
import RemoteConfig from '@/services/RemoteConfig';
import { endOpenSession } from '@/services/session/endOpenSession';
import { startAtLogin } from '@/services/session/startAtLogin';
import { TooltipService } from '@/services/TooltipService';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';
import SessionStore, { restoreStorage } from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import { navigationRef } from '@/utils/navigationRef';
import { noop } from '@/utils/noop';

import { preload } from './preload';

/**
 * Follows a link at once inside a session, where what lies over the page leaves first. Otherwise it waits for the
 * account home, after the next login perhaps.
 */
export async function handleIncomingLink(url?: string): Promise<DeepLinkEntry | undefined> {
  const entry = await DeepLinks.resolveDeepLink(url);
  const closed = await storage.getItem(IsCloseSession);
  if (entry && closed === 'false' && SessionStore.user.token && (await closeModals())) {
    // The home has followed it already if it opened meanwhile.
    const waiting = storeHolder.current?.getState().app.deepLink;
    if (waiting === entry) DeepLinks.navigateWithDeepLink(entry, navigationRef);
  }
  return entry;
}

/** What runs beside the first screen, in this order. Nobody waits for it, and a step that fails ends it. */
export async function startUp(): Promise<void> {
  startAtLogin(); // Android may have built its side of the app anew, over a link to an opening perhaps
  Request.onSessionRefused = endOpenSession;
  forgetPhotos().catch(noop); // left by an opening that was killed
  Analytics.setEngagementService(engagement);
  RemoteConfig.setEngagementService(engagement);
  await restoreStorage();
  attribution.start(ATTRIBUTION_APP_TOKEN, 'production');
  const link = await initialLink();
  if (link) void handleIncomingLink(link); // without one, a link that came meanwhile stays known
  engagement.getLaunchUrl((error, url) => {
    if (url && !error) void handleIncomingLink(url);
  });
  await TooltipService.loadTooltip();
  setBackgroundHandler();
  await preload();
}
