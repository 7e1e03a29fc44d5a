import { report } from './practiceBank';

/** The social network's service for the events of apps. */
export const socialEvents = {
  logEvent: (name: string, params: Record<string, unknown>): void => report('socialEvents', name, params),
};
