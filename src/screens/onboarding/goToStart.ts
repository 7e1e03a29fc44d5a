import { endSession } from '@/services/session/endSession';

/** To the tab where an opening begins, and an interrupted one goes on. */
export const goToStart = (): void => endSession('PreOBStepEnterEmailScreen');
