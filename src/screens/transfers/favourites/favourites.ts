// The few contacts that a customer keeps at hand: MOST_FAVOURITES, isAmong, findFavourites, toggleFavourite,
// sortFavourites.
import type { TransferContact } from '@/services/ContactsService.types';
import type { FavouriteContact } from '@/store/useFavouriteContacts';

type List = readonly FavouriteContact[];

export const MOST_FAVOURITES = 4;

const entryOf = ({ documentNumber }: FavouriteContact): FavouriteContact => ({ documentNumber });

export const isAmong = (list: List, { documentNumber }: FavouriteContact): boolean =>
  list.some((favourite) => favourite.documentNumber === documentNumber);

/** The favourites as contacts, in the customer's order. One that was deleted is left out. */
export const findFavourites = (list: List, contacts: readonly TransferContact[]): TransferContact[] =>
  list.flatMap((favourite) => contacts.find((contact) => isAmong([favourite], contact)) ?? []);

/** The list with the contact, or without it if it was there. Nothing when there is no room for one more. */
export function toggleFavourite(list: List, contact: FavouriteContact): FavouriteContact[] | undefined {
  if (isAmong(list, contact)) return list.filter((favourite) => !isAmong([favourite], contact));
  return list.length < MOST_FAVOURITES ? [...list, entryOf(contact)] : undefined;
}

/** The list in the order of the contacts; those that are no contact any more go last. */
export const sortFavourites = (list: List, contacts: List): FavouriteContact[] => [
  ...contacts.map(entryOf),
  ...list.filter((favourite) => !isAmong(contacts, favourite)),
];
