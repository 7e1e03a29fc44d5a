import { resetPassword } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';

type Person = {
  username: string;
  dni: string;
  /** Whether an earlier try may have changed the password, because its answer was lost. */
  isUnsure?: boolean;
};

/** The customer who requested a new password. Stored, because the e-mail's link doesn't contain their data. */
export const PersonToRecover = {
  keep: (person: Person): Promise<void> => storage.setItem(resetPassword, JSON.stringify(person)),

  /** Throws if nobody requested a new password on this device. */
  async read(): Promise<Person> {
    const person: Person | null = JSON.parse((await storage.getItem(resetPassword)) ?? 'null');
    if (!person) throw new Error('Nobody asked for a new password here');
    return person;
  },

  forget: (): Promise<void> => storage.removeItem(resetPassword),
};
