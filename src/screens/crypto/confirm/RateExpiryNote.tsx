import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';

/** How long the bank keeps its word. It also does the counting. */
export const RateExpiryNote = () => (
  <BodyText align="center" text={getText('crypto.confirmation.securedPrice')} />
);
