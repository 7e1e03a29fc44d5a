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
import { storedApp } from '@/store/appSlice';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';
import SessionStore, { restoreStorage } from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { navigationRef } from '@/utils/navigationRef';
import { noop } from '@/utils/noop';
import { stale } from '@/utils/useAnswer';

import { linkTurn } from './linkTurn';
import { preload } from './preload';

/**
 * Follows a deep link: during a session when it is its turn. Otherwise the link is stored, and the home follows it after
 * the next login.
 */
export async function handleIncomingLink(url?: string): Promise<DeepLinkEntry | undefined> {
  const entry = await DeepLinks.resolveDeepLink(url);
  const closed = await storage.getItem(IsCloseSession);
  if (entry && closed === 'false' && SessionStore.user.token && (await linkTurn())) {
    // If the home was opened meanwhile, it has followed the link already.
    const waiting = storedApp().deepLink;
    if (waiting === entry && SessionStore.user.token) DeepLinks.navigateWithDeepLink(entry, navigationRef);
  }
  return entry;
}

/** Runs in the background while the first screen is shown, in this order. A step that fails skips the rest. */
export async function startUp(): Promise<void> {
  startAtLogin(); // ends the old session if Android restarted only the activity, not the JavaScript
  Request.onSessionRefused = () => {
    // While a login is in progress (`videoLoader`), the login itself handles the error.
    if (!storedApp().videoLoader) endOpenSession();
  };
  stale.tell = showGenericError;
  forgetPhotos().catch(noop); // left over if the app was killed during an account opening
  Analytics.setEngagementService(engagement);
  RemoteConfig.setEngagementService(engagement);
  await restoreStorage();
  attribution.start(ATTRIBUTION_APP_TOKEN, 'production');
  const link = await initialLink();
  if (link) void handleIncomingLink(link); // `undefined` would delete a link that was stored meanwhile
  engagement.getLaunchUrl((error, url) => {
    if (url && !error) void handleIncomingLink(url);
  });
  await TooltipService.loadTooltip();
  setBackgroundHandler();
  await preload();
}
