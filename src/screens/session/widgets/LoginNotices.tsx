import type { VersionCheckResult } from '@/services/VersionService';

import type { LoginNotice } from '../LoginNotice';
import { BlockedAccountModal } from './BlockedAccountModal';
import { DisabledAccountModal } from './DisabledAccountModal';
import { DisabledLoginModal } from './DisabledLoginModal';
import { NetworkErrorModal } from './NetworkErrorModal';
import { UpdateVersionModal } from './UpdateVersionModal';

type Props = {
  notice: LoginNotice | undefined;
  /** What the bank says of a version that may not be used any more. */
  update: VersionCheckResult | undefined;
  onClose: () => void;
};

/** Everything that the login may have to say, one at a time. */
export const LoginNotices = ({ notice, update, onClose }: Props) => (
  <>
    <BlockedAccountModal visible={notice === 'blockedAccount'} onClose={onClose} />
    <DisabledAccountModal visible={notice === 'disabledAccount'} onClose={onClose} />
    <NetworkErrorModal visible={notice === 'network'} onClose={onClose} />
    {notice === 'disabledLogin' ? <DisabledLoginModal /> : null}
    {update ? <UpdateVersionModal update={update} /> : null}
  </>
);
