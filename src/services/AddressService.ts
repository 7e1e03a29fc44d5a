import { LUMONET_URL } from '@/constants/config';
import type { SessionUser } from '@/store/SessionUser';

import type { AddressRecord, AddressType, NewCardAddress } from './AddressService.types';
import { addressGaps } from './addressGaps';
import { HttpClient } from './http/HttpClient';

const ADDRESSES_URL = `${LUMONET_URL}api/v1/addresses`;

async function create(documentType: string, documentNumber: string, address: AddressRecord): Promise<void> {
  const { addressType, province, location, zipCode, street, gateNumber, floor, apartment } = address;
  await HttpClient.post(ADDRESSES_URL, {
    documentType,
    documentNumber,
    address: {
      addressType,
      countryCode: 'AR',
      province,
      location,
      zipCode,
      street,
      gateNumber,
      floor,
      apartment,
    },
  }).done();
}

/** Where a person can be reached by post. A card is sent to an address that the bank has stored. */
export const AddressService = {
  getAddressByDocumentNumber: (documentType: string, documentNumber: string): Promise<AddressRecord[]> =>
    HttpClient.get(ADDRESSES_URL, {
      'document-type': documentType,
      'document-number': documentNumber,
    }).list(addressGaps),

  /** Adds an address for a credit card. Its type must be one that none of the person's addresses has yet. */
  createAddress: (documentType: string, documentNumber: string, address: NewCardAddress): Promise<void> =>
    create(documentType, documentNumber, {
      ...address,
      addressType: address.addressType.type,
      zipCode: address.postalCode,
    }),

  /** Adds an address for a debit card. */
  createAddressDebit: ({ taxInfo }: Pick<SessionUser, 'taxInfo'>, address: AddressRecord): Promise<void> =>
    create(taxInfo.type, taxInfo.docId, address),

  getAddressTypes: (): Promise<AddressType[]> =>
    HttpClient.get(`${LUMONET_URL}api/v1/catalogs/address-types`).list({ description: '' }),
};
