/** What an address is for. The bank knows each of a person's addresses by its type. */
export type AddressType = { id: string | number; type: string; description: string };

export type AddressPlace = { id: string | number; description: string };

type Street = {
  street: string;
  gateNumber: string;
  /** "0" is none. */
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
  /** How it is shown on one line. */
  title: string;
};
