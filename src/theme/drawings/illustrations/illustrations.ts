import type { Illustration } from '../Illustration';
import { cards } from './cards';
import { game } from './game';
import { identity } from './identity';
import { investors } from './investors';
import { learning } from './learning';
import { stories } from './stories';

/** All illustrations by name. Each is created when it is first used. */
export const illustrations = {
  ...investors,
  ...learning,
  ...cards,
  ...stories,
  ...identity,
  ...game,
} satisfies Record<string, () => Illustration>;
