import { LUMONET_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import type { SessionHelp } from '@/store/SessionHelp';
import SessionStore from '@/store/SessionStore';
import { setHelp } from '@/store/useHelp';

import { handleEdgeServiceError } from './handleEdgeServiceError';
import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import { isAtLogin } from './session/isAtLogin';

/** Adds two texts to the bank's record: the help for transfers, joined from two parts, and a default for referrals. */
function complete(help: SessionHelp): SessionHelp {
  const { in_info_body, in_info_footer } = help.transfers ?? {};
  return {
    ...help,
    transfersHelp: [in_info_body, in_info_footer].filter(Boolean).join('\n\n'),
    referralHelp: help.referralHelp || getText('tooltip.referralHelp'),
  };
}

async function load(): Promise<void> {
  const { help } = await HttpClient.get(`${LUMONET_URL}api/v1/tooltip`)
    .withoutCookies()
    .record<{ help?: SessionHelp }>();
  if (!help || typeof help !== 'object') throw new ServiceError(undefined);
  setHelp(complete(help));
}

export const TooltipService = {
  /**
   * Loads the help texts and limits into `SessionStore.help`. Never throws: after a failure, the previous ones stay.
   * The login tells customers of the failure. On any other page, a missing help text isn't worth a message.
   */
  async loadTooltip(): Promise<void> {
    try {
      await load();
    } catch (error) {
      if (!SessionStore.user.token && isAtLogin()) handleEdgeServiceError(error);
    }
  },

  isLoaded: () => SessionStore.help.transfersHelp !== undefined, // `complete` adds it even to an empty record

  /** Returns the help texts and limits, of which the bank may leave out any. Throws if they can't be loaded. */
  async need(): Promise<SessionHelp> {
    if (!TooltipService.isLoaded()) await load();
    return SessionStore.help;
  },
};
