import { noop } from '@/utils/noop';

/** Does nothing on phones. */
export const onKey = (_act: () => void): (() => void) => noop;
