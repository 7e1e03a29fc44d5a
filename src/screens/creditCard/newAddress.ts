import { AddressService } from '@/services/AddressService';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import { saveFirst } from '@/services/saveFirst';
import { foldText } from '@/utils/foldText';

import { addressTitle } from './request/addressTitle';
import { taxIdentity } from './taxIdentity';

type Entry = { address: AddressRecord; store: () => Promise<void> };

/** The address that was stored for a card which isn't ordered yet. Until then, the customer may still correct it. */
const unused = perSession<{ address?: AddressRecord | undefined }>(() => ({}));

const isSame = (one: AddressRecord, other: AddressRecord) =>
  one.addressType === other.addressType &&
  one.zipCode === other.zipCode &&
  one.location.id === other.location.id &&
  foldText(addressTitle(one)) === foldText(addressTitle(other)); // the bank may store it in capitals

const save = perSession(() =>
  changeSender<Entry>({
    send: ({ store }) => store(),
    async isDone({ address }) {
      const { type, number } = taxIdentity();
      const known = await AddressService.getAddressByDocumentNumber(type, number);
      return known.some((each) => isSame(each, address));
    },
  }),
);

/** Stores the new address for a card before the card is ordered. A retry of the order doesn't store it again. */
export async function keepAddress(address: AddressRecord, store: Entry['store']): Promise<void> {
  const { address: last } = unused();
  if (last && isSame(last, address)) return;
  try {
    await saveFirst(save()({ address, store }));
    unused().address = address;
  } catch (error) {
    // The bank still has the previous address, so its type is taken: the next try needs another type.
    if (!ServiceError.from(error).isUnclear) settleAddress();
    throw error;
  }
}

/** Marks the stored address as used by a card. The next new address then needs another type. */
export function settleAddress(): void {
  unused().address = undefined;
}

/** Returns the types that a new address can have: the bank stores one address of each type. */
export const freeTypes = (types: readonly AddressType[], known: readonly AddressRecord[]): AddressType[] =>
  types.filter(
    ({ type }) =>
      type === unused().address?.addressType || !known.some(({ addressType }) => addressType === type),
  );
