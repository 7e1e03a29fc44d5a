import { getText } from '@/i18n/getText';

import { partnerTerms } from './partnerTerms';
import { TermsText } from './TermsText';

export const CryptoTermsAndCondTextRipio = () => (
  <TermsText title={getText('crypto.terms.titles.RIPIO')} parts={partnerTerms} />
);
