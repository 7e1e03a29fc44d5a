import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';

/** Says how long the price is valid. Only the bank counts the time. */
export const RateExpiryNote = () => (
  <BodyText align="center" text={getText('crypto.confirmation.securedPrice')} />
);
