import { report } from './practiceBank';

/** The analytics service: how often what happens. */
export const analytics = {
  logEvent: (name: string): void => report('analytics', name),
  setUserId: (id: string): void => report('analytics', 'setUserId', { id }),
  setUserProperty: (name: string, value: string): void =>
    report('analytics', 'setUserProperty', { name, value }),
};
