import { report } from './practiceBank';

/** The social network's analytics service for apps. */
export const socialEvents = {
  logEvent: (name: string, params: Record<string, unknown>): void => report('socialEvents', name, params),
};
