import { BodyText } from '@/components';
import SessionStore from '@/store/SessionStore';

import { WhitePage } from '../WhitePage';

/** The text about the legal guarantee for deposits. */
export const DepositGuarantee = () => (
  <WhitePage style={{ padding: 16 }} testID="DepositGuarantee">
    <BodyText text={SessionStore.help.depositGuarantee} />
  </WhitePage>
);
