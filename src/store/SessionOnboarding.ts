import type { DniData } from '@/screens/onboarding/identity/DniData';
import type { LifeTestKind } from '@/screens/onboarding/identity/lifeTests';

import type { UserPhone } from './appSlice';

/** The account opening in progress: what one step hands to the next. It is gone when the app closes. */
export type SessionOnboarding = {
  username: string;
  phone: Partial<UserPhone> & { isValid: boolean };
  document: DniData;
  /** Pictures as Base64 texts. */
  frontImage: string;
  dorsoImage: string;
  selfie: string;
  /** The same picture as a file, to be shown. */
  selfieUri?: string | undefined;
  lifeTest: { image: string; lifeTestOption: Partial<LifeTestKind>; uri?: string };
  /** A step failed, and the last one has yet to say so. */
  isError: boolean;
};
