import type { AddressPlace, AddressRecord, AddressType } from '@/services/AddressService.types';

/** An address as far as the customer has entered it. */
export type AddressDraft = {
  addressType?: AddressType | undefined;
  province?: AddressPlace | undefined;
  location?: AddressPlace | undefined;
  street: string;
  gateNumber: string;
  floor: string;
  apartment: string;
  zipCode: string;
};
type Field = keyof AddressDraft;

const empty = { street: '', gateNumber: '', floor: '', apartment: '', zipCode: '' };
export const emptyAddress: AddressDraft = empty;

/** For each field, the one that must be filled in before it. */
const needs: Partial<Record<Field, Field>> = {
  province: 'addressType',
  location: 'province',
  street: 'location',
  gateNumber: 'street',
  floor: 'gateNumber',
  apartment: 'floor',
  zipCode: 'gateNumber',
};

export const canFill = (draft: AddressDraft, field: Field) => {
  const other = needs[field];
  const value = other && draft[other];
  return !other || Boolean(typeof value === 'string' ? value.trim() : value);
};

/** Changing one of these fields clears those after it, which belonged to the old place. */
const places = ['addressType', 'province', 'location', 'street', 'gateNumber'] as const;

/** Returns the address with one field changed. Ignores a postal code with letters. */
export function changeAddress<Name extends Field>(
  draft: AddressDraft,
  field: Name,
  value: AddressDraft[Name],
): AddressDraft {
  if (field === 'zipCode' && !/^[\d\s]*$/.test(String(value))) return draft;
  const level = (places as readonly Field[]).indexOf(field);
  if (level < 0) return { ...draft, [field]: value };
  const above = Object.fromEntries(places.slice(0, level).map((place) => [place, draft[place]]));
  return { ...empty, ...above, [field]: value };
}

/** Returns the address once it is complete, and `undefined` before. */
export function addressOf(draft: AddressDraft): AddressRecord | undefined {
  const { addressType, province, location } = draft;
  if (!addressType || !province || !location || !draft.zipCode.trim()) return undefined;
  return { ...draft, addressType: addressType.type, province, location };
}
