import type { PersonalDetails } from '../../src/services/OnboardingService.types.ts';
import type { Customer } from '../frame/Customer.ts';
import type { Person } from './Person.ts';

/** An account on its way. Each step may come again, and then counts in place of what it said before. */
export type Opening = {
  id: string;
  /** Whose it is, once the link was sent there. */
  email: string;
  /** Who invited them. */
  friend?: Customer;
  phone?: { countryCode: string; areaCode: string; number: string };
  phoneTries: number;
  person?: Person;
  hasFaces?: boolean;
  conditions?: object;
  home?: PersonalDetails['address'];
  credentials?: { username: string; password: string };
  /** People of the bank look at it. When they are through, a mail brings the token. */
  review?: { token?: string };
  customer?: Customer;
};
