import { REFERRALS_PAGE } from '@/constants/config';
import { Events } from '@/constants/Events';
import { buildShortLink } from '@/platform/buildShortLink';
import { shareText } from '@/platform/share';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';

/** Shares the customer's referral code, with a link that contains it, if that can be made. */
export async function shareReferral(code: string): Promise<void> {
  Analytics.track(Events.ACCION_GIFT_SHARE);
  const link = await buildShortLink(`${REFERRALS_PAGE}?code=${encodeURIComponent(code)}`).catch(() => '');
  const { referralShared = '' } = SessionStore.help;
  await shareText(`${referralShared} ${code} ${link}`).catch(() => undefined);
}
