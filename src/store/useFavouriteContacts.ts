import { useState } from 'react';

import { getItem, setItem } from '@/platform/storage';
import { Logger } from '@/utils/Logger';

import SessionStore from './SessionStore';

/** Tells a saved contact by its document number. */
export type FavouriteContact = { documentNumber: string };

/** Each customer of the phone has a list of their own. */
const keyOfCustomer = () => `${SessionStore.user.username}-FavouriteContacts`;

async function read(key: string): Promise<FavouriteContact[]> {
  const list: unknown = JSON.parse((await getItem(key)) || '[]');
  if (!Array.isArray(list)) throw new Error('Favoritos ilegibles');
  return list;
}

async function store(key: string, list: FavouriteContact[]): Promise<FavouriteContact[]> {
  await setItem(key, JSON.stringify(list));
  return list;
}

async function readOrSeed(key: string): Promise<FavouriteContact[]> {
  return (await getItem(key)) === null ? store(key, []) : read(key);
}

/** The contacts that the customer keeps at hand, in their order. */
export function useFavouriteContacts() {
  const [favouriteContacts, setFavouriteContacts] = useState<FavouriteContact[]>([]);
  const [storedFavouriteContacts, setStoredFavouriteContacts] = useState<FavouriteContact[]>([]);
  const [errorFavouriteContacts, setErrorFavouriteContacts] = useState(false);

  /** Takes over the list that comes of the work; without one, `otherwise` or what was there. */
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
    /** Without what is being edited. */
    storedFavouriteContacts,
    errorFavouriteContacts,
    getFavouriteContacts: () => adopt(readOrSeed, []),
    syncFavouriteContacts: (list: FavouriteContact[]) => adopt((key) => store(key, list)),
    /** For the time of editing: nothing is stored. */
    setFavouriteContacts: (list: FavouriteContact[]) => setFavouriteContacts(list),
    restoreFavouriteContacts: () => adopt(read),
  };
}
