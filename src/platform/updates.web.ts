// A browser loads the newest version with every visit.
export const checkForUpdate = async (): Promise<void> => undefined;
export const runningUpdate = async (): Promise<string | undefined> => undefined;
