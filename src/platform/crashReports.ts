import { report } from './practiceBank';

/** The service that collects crash reports. */
export const crashReports = {
  setUserId: (id: string): void => report('crashReports', 'setUserId', { id }),
  setAttributes: (attributes: Record<string, string>): void =>
    report('crashReports', 'setAttributes', attributes),
  recordError: (message: string): void => report('crashReports', 'recordError', { message }),
};
