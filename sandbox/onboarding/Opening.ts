import type { PersonalDetails } from '../../src/services/OnboardingService.types.ts';
import type { Customer } from '../frame/Customer.ts';
import type { Person } from './Person.ts';

/** An account that is being opened. Each step may be repeated, and then replaces its earlier data. */
export type Opening = {
  id: string;
  /** The applicant's address, to which the bank sends the link for going on. */
  email: string;
  /** The customer who invited the applicant. */
  friend?: Customer;
  phone?: { countryCode: string; areaCode: string; number: string };
  phoneTries: number;
  person?: Person;
  hasFaces?: boolean;
  conditions?: object;
  home?: PersonalDetails['address'];
  credentials?: { username: string; password: string };
  /** Present once the bank's staff review the opening. After that, an e-mail brings the applicant the token. */
  review?: { token?: string };
  customer?: Customer;
};
