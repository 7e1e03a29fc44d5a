import { BodyText } from '@/components';
import SessionStore from '@/store/SessionStore';

import { WhitePage } from '../WhitePage';

/** What the law gives back when a bank can't. */
export const DepositGuarantee = () => (
  <WhitePage style={{ padding: 16 }} testID="DepositGuarantee">
    <BodyText text={SessionStore.help.depositGuarantee} />
  </WhitePage>
);
