import { useEffect, useEffectEvent, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { FlowStatusService } from '@/services/FlowStatusService';
import { timeout } from '@/utils/wait';

import { countScheduledTransfers } from '../scheduled/countScheduledTransfers';
import { markInfoShown } from './markInfoShown';

/** What the transfers open with: whether the bank offers them, the contacts, and on a new phone a word about them. */
export function useTransfersHome() {
  const [contacts, setContacts] = useState<TransferContact[]>([]);
  const [loadingContacts, setLoadingContacts] = useState(true);
  const [missesContacts, setMissesContacts] = useState(false);
  const [loadingScheduled, setLoadingScheduled] = useState(true);
  const [disabled, setDisabled] = useState(false);
  const [info, setInfo] = useState(false);

  async function loadContacts() {
    const loaded = await ContactsService.get().catch(() => undefined); // those known so far stay
    if (loaded) setContacts(loaded);
    setMissesContacts(!loaded);
    setLoadingContacts(false);
  }

  function retryContacts() {
    setLoadingContacts(true);
    void loadContacts();
  }

  async function loadScheduled() {
    await countScheduledTransfers();
    setLoadingScheduled(false);
  }

  async function showInfoOnce() {
    if (!(await markInfoShown())) return;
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
    void loadScheduled();
    await loadContacts();
  }

  const start = useEffectEvent(refresh);
  useEffect(() => void start(), []);

  return {
    contacts,
    loadingContacts,
    loadingScheduled,
    refreshContacts: refresh,
    /** Only when there are none to show because the bank didn't answer. */
    retryContacts: missesContacts && contacts.length === 0 ? retryContacts : undefined,
    disabled,
    closeDisabled: () => setDisabled(false),
    info,
    closeInfo: () => setInfo(false),
  };
}
