import * as Updates from 'expo-updates';

/**
 * Downloads a newer version of the app's code, if there is one, for the next start. Does nothing in builds without a
 * URL for updates. Builds that have one must also set the certificate for code signing.
 */
export async function checkForUpdate(): Promise<void> {
  if (!Updates.isEnabled) return;
  try {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (isAvailable) await Updates.fetchUpdateAsync();
  } catch {
    // The next start tries again.
  }
}

/** Returns the name of the running update, such as "v12"; `undefined` if the app runs as installed. */
export async function runningUpdate(): Promise<string | undefined> {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
  const { metadata } = Updates.manifest as { metadata?: { label?: string } };
  return metadata?.label;
}

/** Does nothing: a phone has all files of its version. */
export const leaveOldRelease = async (_isWanted: () => boolean): Promise<boolean> => false;
