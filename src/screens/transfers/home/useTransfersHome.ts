import { useEffect, useEffectEvent, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { FlowStatusService } from '@/services/FlowStatusService';
import { timeout } from '@/utils/wait';

import { isInfoUnread } from './isInfoUnread';

/** What the transfers open with: whether the bank offers them, the contacts, and on a new phone a word about them. */
export function useTransfersHome() {
  const [contacts, setContacts] = useState<TransferContact[]>([]);
  const [loadingContacts, setLoadingContacts] = useState(true);
  const [disabled, setDisabled] = useState(false);
  const [info, setInfo] = useState(false);

  async function loadContacts() {
    const loaded = await ContactsService.get().catch(() => undefined); // those known so far stay
    if (loaded) setContacts(loaded);
    setLoadingContacts(false);
  }

  async function showInfoOnce() {
    if (!(await isInfoUnread())) return;
    await timeout(500);
    setInfo(true);
  }

  async function refresh() {
    const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.TRANSFERS);
    if (flowStatusType === 'DISABLED') {
      await timeout(500);
      return setDisabled(true);
    }
    void showInfoOnce();
    await loadContacts();
  }

  const start = useEffectEvent(refresh);
  useEffect(() => void start(), []);

  return {
    contacts,
    loadingContacts,
    refreshContacts: refresh,
    disabled,
    closeDisabled: () => setDisabled(false),
    info,
    closeInfo: () => setInfo(false),
  };
}
