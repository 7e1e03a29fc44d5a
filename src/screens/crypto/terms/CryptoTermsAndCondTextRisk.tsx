import { getText } from '@/i18n/getText';

import { riskTerms } from './riskTerms';
import { TermsText } from './TermsText';

export const CryptoTermsAndCondTextRisk = () => (
  <TermsText title={getText('crypto.terms.titles.RISK')} parts={riskTerms} />
);
