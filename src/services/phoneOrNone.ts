import { ServiceError } from './http/ServiceError';
import { UserPhoneService } from './UserPhoneService';
import type { PhoneOnRecord } from './UserPhoneService.types';

/**
 * Loads the customer's phone for a feature that needs one. Customers without a phone get empty fields, where they can add
 * theirs: banks answer 404 for them, or nothing. Elsewhere, such an answer may be a mistake, and changes nothing.
 */
export const phoneOrNone = (): Promise<PhoneOnRecord> =>
  UserPhoneService.phoneDetail().catch((error) => {
    const { status, raw } = ServiceError.from(error);
    if (status === 404 || (status === undefined && raw === ''))
      return { countryCode: '54', areaCode: '', number: '', validated: false };
    throw error;
  });
