import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type * as T from './UserPhoneService.types';

const PHONE_URL = `${LUMONET_URL}api/v1/user/phone`;

/** The country code of all numbers that the app accepts. */
const ARGENTINA = '54';

/** The bank wants the parts of a phone number separately, and without the prefix 15. */
const numberOf = ({ countryCode, areaCode, number, validationMethod }: T.PhoneValidation) => ({
  countryCode,
  phoneNumber: number,
  areaCode,
  validationMethod,
});

/** The phone of the logged-in customer, and the code that proves it. */
export const UserPhoneService = {
  phoneDetail: (): Promise<T.PhoneOnRecord> => HttpClient.get(PHONE_URL).record({ countryCode: ARGENTINA }),

  /** Has a code of 4 digits sent to the phone. */
  async verifyPhoneNumber(validation: T.PhoneValidation): Promise<void> {
    await HttpClient.post(`${PHONE_URL}/validation/start`, numberOf(validation)).changesNothing().done();
  },

  validatePhoneCode: (validation: T.PhoneValidation & { code: string }): Promise<unknown> =>
    HttpClient.post(`${PHONE_URL}/validation/finish`, {
      ...numberOf(validation),
      code: validation.code,
    }).done(),

  getBannersAvailable: (): Promise<T.BannerEntry[]> => HttpClient.get(`${LUMONET_URL}api/v1/banner`).list(),
};
