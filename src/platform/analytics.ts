import { report } from './practiceBank';

/** The analytics service, which counts events. */
export const analytics = {
  logEvent: (name: string): void => report('analytics', name),
  setUserId: (id: string): void => report('analytics', 'setUserId', { id }),
  setUserProperty: (name: string, value: string): void =>
    report('analytics', 'setUserProperty', { name, value }),
};
