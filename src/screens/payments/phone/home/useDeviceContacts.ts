import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getText } from '@/i18n/getText';
import { onAppState } from '@/platform/appState';
import * as platform from '@/platform/contacts';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

/** Returns the phone's own contacts. Only `allow` asks the customer for permission. */
export function useDeviceContacts() {
  const contacts = useStore(({ app }) => app.phoneContacts) ?? [];
  const [isAllowed, setAllowed] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const { loading, waitFor } = useLoading();
  const wasRead = useRef(false);

  /** Reads the phone's contacts. If that fails, those known so far stay. */
  async function read() {
    const phoneContacts = await platform.getContacts().catch(noop);
    if (phoneContacts) AppActions.setPhoneContacts({ phoneContacts });
    setFailed(!phoneContacts);
  }

  /** Reads the contacts once the app may, whether the customer has allowed it here or in the phone's settings. */
  async function readOnceAllowed() {
    if (!(await platform.hasPermission()) || wasRead.current) return;
    wasRead.current = true;
    setAllowed(true);
    await waitFor(read());
  }
  const look = useEffectEvent(() => void readOnceAllowed());
  useEffect(() => {
    look();
    return onAppState((state) => state === 'active' && look());
  }, []);

  async function allow() {
    setAllowed(true);
    try {
      await platform.requestPermission({
        title: getText('chargePhone.permissions.title'),
        message: getText('chargePhone.permissions.message'),
        buttonPositive: getText('chargePhone.permissions.buttonLabel'),
      });
      await readOnceAllowed();
    } catch {
      showMessageInfo('', getText('chargePhone.noContactsMessage'));
    }
  }
  return { contacts, isAllowed, allow, loading, retry: hasFailed ? () => waitFor(read()) : undefined };
}
