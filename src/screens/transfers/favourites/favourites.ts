// The customer's favourite contacts: MOST_FAVOURITES, idOf, isAmong, findFavourites, toggleFavourite, sortFavourites.
import type { TransferContact } from '@/services/ContactsService.types';
import type { FavouriteContact } from '@/store/useFavouriteContacts';

type List = readonly FavouriteContact[];

export const MOST_FAVOURITES = 4;

/** Identifies a contact: by its token if the bank sends no document number. */
export const idOf = ({ documentNumber, token = '' }: FavouriteContact & { token?: string }): string =>
  documentNumber || token;

const entryOf = (contact: FavouriteContact): FavouriteContact => ({ documentNumber: idOf(contact) });

export const isAmong = (list: List, contact: FavouriteContact): boolean =>
  list.some((favourite) => idOf(favourite) === idOf(contact));

/** Returns the contacts that are favourites, in the customer's order. Deleted ones are left out. */
export const findFavourites = (list: List, contacts: readonly TransferContact[]): TransferContact[] =>
  list.flatMap((favourite) => contacts.find((contact) => isAmong([favourite], contact)) ?? []);

/** Returns the list with the contact added, or removed if it was there; `undefined` when the list is full. */
export function toggleFavourite(list: List, contact: FavouriteContact): FavouriteContact[] | undefined {
  if (isAmong(list, contact)) return list.filter((favourite) => !isAmong([favourite], contact));
  return list.length < MOST_FAVOURITES ? [...list, entryOf(contact)] : undefined;
}

/** Returns the favourites in the order of `contacts`, followed by those that aren't among them. */
export const sortFavourites = (list: List, contacts: List): FavouriteContact[] => [
  ...contacts.map(entryOf),
  ...list.filter((favourite) => !isAmong(contacts, favourite)),
];
