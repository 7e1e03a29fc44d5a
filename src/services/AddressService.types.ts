/** What an address is for. A person has one address of each type, so the type identifies it. */
export type AddressType = { id: string | number; type: string; description: string };

export type AddressPlace = { id: string | number; description: string };

type Street = {
  street: string;
  gateNumber: string;
  /** "0" when there is none. */
  floor: string;
  apartment: string;
  province: AddressPlace;
  location: AddressPlace;
};

/** An address that the bank has stored. */
export type AddressRecord = Street & { addressType: string; zipCode: string };

/** An address as somebody entered it for a credit card. */
export type NewCardAddress = Street & {
  addressType: AddressType;
  postalCode: string;
  docType: string;
  docNumber: string;
  /** The address as a single line of text. */
  title: string;
};
