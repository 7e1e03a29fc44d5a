import type { AppSliceState } from '@/store/appSlice';
import { useIsSeen } from '@/utils/useIsSeen';

import type { LoginNotice } from '../LoginNotice';
import { BlockedAccountModal } from './BlockedAccountModal';
import { DisabledAccountModal } from './DisabledAccountModal';
import { DisabledLoginModal } from './DisabledLoginModal';
import { NetworkErrorModal } from './NetworkErrorModal';
import { UpdateVersionModal } from './UpdateVersionModal';

type Props = {
  notice: LoginNotice | undefined;
  /** The bank's answer when this version may no longer be used. */
  update: AppSliceState['requiredUpdate'];
  onClose: () => void;
};

/**
 * All notices that can open over the login. Only the one about a blocked version also covers the other pages, below
 * which the login stays mounted.
 */
export function LoginNotices({ notice, update, onClose }: Props) {
  const shown = useIsSeen() ? notice : undefined;
  return (
    <>
      <BlockedAccountModal visible={shown === 'blockedAccount'} onClose={onClose} />
      <DisabledAccountModal visible={shown === 'disabledAccount'} onClose={onClose} />
      <NetworkErrorModal visible={shown === 'network'} onClose={onClose} />
      {shown === 'disabledLogin' ? <DisabledLoginModal onLink={onClose} /> : null}
      {update ? <UpdateVersionModal update={update} /> : null}
    </>
  );
}
