import type { Illustration } from '../Illustration';
import { cards } from './cards';
import { game } from './game';
import { identity } from './identity';
import { investors } from './investors';
import { learning } from './learning';
import { stories } from './stories';

/** Every illustration by name, drawn when it is asked for. */
export const illustrations = {
  ...investors,
  ...learning,
  ...cards,
  ...stories,
  ...identity,
  ...game,
} satisfies Record<string, () => Illustration>;
