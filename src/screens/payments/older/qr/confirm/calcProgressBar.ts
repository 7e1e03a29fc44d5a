import { MAX_CHECK } from './followPayment';

/** How full the bar is with so many checks left: never quite, as long as nothing is decided. */
export const calcProgressBar = (checksLeft: number): number => ((MAX_CHECK - checksLeft) / MAX_CHECK) * 0.9;
