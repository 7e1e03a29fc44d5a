import { MAX_CHECK } from './followPayment';

/** Returns how full the progress bar is, from 0 to 0.9: it only fills up once the payment is decided. */
export const calcProgressBar = (checksLeft: number): number => ((MAX_CHECK - checksLeft) / MAX_CHECK) * 0.9;
