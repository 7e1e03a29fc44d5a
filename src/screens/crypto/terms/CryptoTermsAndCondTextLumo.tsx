import { getText } from '@/i18n/getText';

import { lumoTerms } from './lumoTerms';
import { TermsText } from './TermsText';

export const CryptoTermsAndCondTextLumo = () => (
  <TermsText title={getText('crypto.terms.titles.LUMO')} parts={lumoTerms} />
);
