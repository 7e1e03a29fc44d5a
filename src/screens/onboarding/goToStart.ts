import { endSession } from '@/services/session/endSession';

/** Shows the tab where an opening begins, and where an interrupted one can be resumed. */
export const goToStart = (): void => endSession('PreOBStepEnterEmailScreen');
