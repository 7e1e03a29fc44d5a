import type { UserPhone } from './appSlice';

/** The account opening in progress: what one step hands to the next. It is gone when the app closes. */
export type SessionOnboarding = {
  username: string;
  phone: Partial<UserPhone> & { isValid: boolean };
};
