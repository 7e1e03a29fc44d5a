import { kit } from './es/kit';
import { services } from './es/services';
import { session } from './es/session';
import { shell } from './es/shell';
import { words } from './es/words';

/** The texts needed before the first feature opens: those of the start, the login and the kit. */
export const firstTexts = {
  ...words,
  ...services,
  ...kit,
  ...shell,
  ...session,
} as const;
