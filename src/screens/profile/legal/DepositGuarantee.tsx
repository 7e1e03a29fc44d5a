import { BodyText } from '@/components';
import { useHelp } from '@/store/useHelp';

import { WhitePage } from '../WhitePage';

/** The text about the legal guarantee for deposits. */
export const DepositGuarantee = () => (
  <WhitePage style={{ padding: 16 }} testID="DepositGuarantee">
    <BodyText text={useHelp().depositGuarantee} />
  </WhitePage>
);
