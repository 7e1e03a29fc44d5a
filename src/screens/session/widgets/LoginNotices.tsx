import type { VersionCheckResult } from '@/services/VersionService';

import type { LoginNotice } from '../LoginNotice';
import { BlockedAccountModal } from './BlockedAccountModal';
import { DisabledAccountModal } from './DisabledAccountModal';
import { DisabledLoginModal } from './DisabledLoginModal';
import { NetworkErrorModal } from './NetworkErrorModal';
import { UpdateVersionModal } from './UpdateVersionModal';

type Props = {
  notice: LoginNotice | undefined;
  /** The bank's answer when this version may no longer be used. */
  update: VersionCheckResult | undefined;
  onClose: () => void;
};

/** All notices that can open over the login. */
export const LoginNotices = ({ notice, update, onClose }: Props) => (
  <>
    <BlockedAccountModal visible={notice === 'blockedAccount'} onClose={onClose} />
    <DisabledAccountModal visible={notice === 'disabledAccount'} onClose={onClose} />
    <NetworkErrorModal visible={notice === 'network'} onClose={onClose} />
    {notice === 'disabledLogin' ? <DisabledLoginModal /> : null}
    {update ? <UpdateVersionModal update={update} /> : null}
  </>
);
