import { resetPassword } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';

type Person = {
  username: string;
  dni: string;
  /** Whether the bank may have taken a new password, although no answer came. */
  isUnsure?: boolean;
};

/** Who asked for a new password. The link in the mail doesn't say it, and may be opened after a restart. */
export const PersonToRecover = {
  keep: (person: Person): Promise<void> => storage.setItem(resetPassword, JSON.stringify(person)),

  /** Fails when nobody asked on this device. */
  async read(): Promise<Person> {
    const person: Person | null = JSON.parse((await storage.getItem(resetPassword)) ?? 'null');
    if (!person) throw new Error('Nobody asked for a new password here');
    return person;
  },

  forget: (): Promise<void> => storage.removeItem(resetPassword),
};
