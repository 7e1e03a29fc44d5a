import type { UserPhone } from './appSlice';

/** The data that the steps of an account opening pass on. Lost when the app closes. */
export type SessionOnboarding = {
  username: string;
  phone: Partial<UserPhone> & { isValid: boolean };
};
