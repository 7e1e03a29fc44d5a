import type { UserPhone } from '@/store/appSlice';

export type PhoneOnRecord = Omit<UserPhone, 'prefix'> & { validated?: boolean };

/** How the code reaches the customer: written or spoken. */
export type ValidationMethod = 'sms' | 'call';

export type PhoneValidation = UserPhone & { validationMethod: ValidationMethod };

/** A banner of the home. */
export type BannerEntry = { source: string; type?: string; visible: boolean; expirationDate?: string };
