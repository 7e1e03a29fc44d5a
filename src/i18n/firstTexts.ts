import { kit } from './es/kit';
import { services } from './es/services';
import { session } from './es/session';
import { shell } from './es/shell';
import { words } from './es/words';

/** What can be read before the first feature opens: the texts of the start, the login and the kit. */
export const firstTexts = {
  ...words,
  ...services,
  ...kit,
  ...shell,
  ...session,
} as const;
