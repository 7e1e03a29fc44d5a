import { useEffect, useEffectEvent, useState } from 'react';

import { getText } from '@/i18n/getText';
import * as platform from '@/platform/contacts';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Returns the phone's own contacts. Only `allow` asks the customer for permission. */
export function useDeviceContacts() {
  const contacts = useStore(({ app }) => app.phoneContacts) ?? [];
  const [isAllowed, setAllowed] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  /** Reads the phone's contacts. If that fails, those known so far stay. */
  async function read() {
    const phoneContacts = await platform.getContacts().catch(noop);
    if (phoneContacts) AppActions.setPhoneContacts({ phoneContacts });
    setFailed(!phoneContacts);
  }

  const readIfAllowed = useEffectEvent(async () => {
    if (!(await platform.hasPermission())) return;
    setAllowed(true);
    await read();
  });
  useEffect(() => void readIfAllowed(), []);

  async function allow() {
    setAllowed(true);
    try {
      const isGranted = await platform.requestPermission({
        title: getText('chargePhone.permissions.title'),
        message: getText('chargePhone.permissions.message'),
        buttonPositive: getText('chargePhone.permissions.buttonLabel'),
      });
      if (isGranted) await read();
    } catch {
      showMessageInfo('', getText('chargePhone.noContactsMessage'));
    }
  }
  return { contacts, isAllowed, allow, retry: hasFailed ? read : undefined };
}
