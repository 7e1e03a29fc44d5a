import { useState } from 'react';

import { getItem, setItem } from '@/platform/storage';
import { Logger } from '@/utils/Logger';

import SessionStore from './SessionStore';

/** Identifies a saved contact. One without a document number is stored by its token. */
export type FavouriteContact = { documentNumber: string };

/** The storage key of the current customer's list. */
const keyOfCustomer = () => `${SessionStore.user.username}-FavouriteContacts`;

async function read(key: string): Promise<FavouriteContact[]> {
  const list: unknown = JSON.parse((await getItem(key)) || '[]');
  if (!Array.isArray(list)) throw new Error('Favoritos ilegibles');
  return list.filter(({ documentNumber }) => documentNumber); // older versions stored some without a number
}

async function store(key: string, list: FavouriteContact[]): Promise<FavouriteContact[]> {
  await setItem(key, JSON.stringify(list));
  return list;
}

async function readOrSeed(key: string): Promise<FavouriteContact[]> {
  return (await getItem(key)) === null ? store(key, []) : read(key);
}

/** The customer's favourite contacts, in the order that they chose. */
export function useFavouriteContacts() {
  const [favouriteContacts, setFavouriteContacts] = useState<FavouriteContact[]>([]);
  const [storedFavouriteContacts, setStoredFavouriteContacts] = useState<FavouriteContact[]>([]);
  const [errorFavouriteContacts, setErrorFavouriteContacts] = useState(false);

  /** Shows the list that `work` resolves to. If it fails, shows `otherwise` or keeps the current list. */
  async function adopt(
    work: (key: string) => Promise<FavouriteContact[]>,
    otherwise?: FavouriteContact[],
  ): Promise<void> {
    const key = keyOfCustomer();
    const list = await work(key).catch((error) => Logger.log('Error en favoritos', error));
    if (key !== keyOfCustomer()) return;
    setErrorFavouriteContacts(!list);
    const next = list ?? otherwise;
    if (!next) return;
    setFavouriteContacts(next);
    setStoredFavouriteContacts(next);
  }

  return {
    favouriteContacts,
    /** The list as stored, without changes that the customer is still making. */
    storedFavouriteContacts,
    errorFavouriteContacts,
    getFavouriteContacts: () => adopt(readOrSeed, []),
    syncFavouriteContacts: (list: FavouriteContact[]) => adopt((key) => store(key, list)),
    /** Changes the list on the screen only, while the customer is editing it. */
    setFavouriteContacts: (list: FavouriteContact[]) => setFavouriteContacts(list),
    restoreFavouriteContacts: () => adopt(read),
  };
}
