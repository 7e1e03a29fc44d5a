import { show } from '@/platform/toast';

const duration = { SHORT: 'SHORT', LONG: 'LONG' } as const;
type Duration = keyof typeof duration;

/** The short notice at the bottom of the screen. */
const Toast = {
  duration,
  show: (message: string, length: Duration = duration.SHORT): void => show(message, length === duration.LONG),
};

export default Toast;
