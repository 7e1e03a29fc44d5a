import type { UserPhone } from '@/store/appSlice';

/** An entry of a list to choose from: its text is shown, its id sent. */
export type ListEntry = { id: number | string; description: string };

export type OpeningStart = {
  detail: { email: string };
  adjustDeviceId: string | undefined;
  attributionId: string | undefined;
};

export type EmailRequest = { email: string };

export type ReferralAnswer = { successText: string; benefitText: string };

/** What the bank read from photos of a document. Its "last name" is the family name, its "sur name" the given one. */
export type DocumentReading = {
  orderId: string;
  documentNumber: string;
  lastName: string;
  surName: string;
  birthDate: string;
  gender: string;
};

export type DocumentData = {
  frontBase64: string;
  backBase64: string;
  firstName: string;
  lastName: string;
  gender: string;
  number: string | number;
  birthDate: string;
  order: string;
};

export type SelfieData = {
  documentOrderId: string;
  images: { imageBase64: string; imageType: string }[];
};

export type PersonalDetails = {
  civilStatus: string | null;
  legalSituation: string | null;
  email: string;
  address: {
    streetName: string;
    streetNumber: string;
    apartment: string;
    floor: string;
    province: ListEntry['id'] | undefined;
    locality: ListEntry['id'] | undefined;
    postalCode: string;
    type: 'DELIVERY';
  };
};

/** `password` is its digest: the plain one never comes here. */
export type Credentials = { username: string; password: string };

/** The login of an applicant whom the bank has reviewed. The id and the token come from the link in its e-mail. */
export type LinkedCredentials = Credentials & { onboardingId: string; token: string };

export type PhoneOwnership = UserPhone & { validationMethod: string };
