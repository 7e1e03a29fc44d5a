/** A saved number. */
export type PhoneTopUpContact = {
  phoneNumber: string;
  phoneOwnerFullName?: string | undefined;
  /** The `providerType` of its company. */
  provider: string;
};

export type PhoneProvider = {
  /** The company's name, by which the bank knows it. */
  providerType: string;
  /** The URL of the company's square logo. */
  logoUrl: string;
  /** The URL of the company's wide logo. */
  detailUrl: string;
};

export type PhoneTopUpAmount = { value: number };

export type PhoneTopUpLoad = {
  phoneOwnerFullName?: string | undefined;
  phoneNumber: string;
  created: string;
  amount: number;
};

export type PhoneContactEdit = {
  currentPhoneNumber: string;
  newPhoneNumber: string;
  phoneOwnerFullName?: string | undefined;
  provider: string;
};

export type PhoneChargeRequest = {
  accountNumber: string;
  amount: number;
  branch: string;
  operationType: string;
  phoneNumber: string;
  subOperation: string;
  provider: string;
};
