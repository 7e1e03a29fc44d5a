import * as Updates from 'expo-updates';

/**
 * Looks for a newer version of the app's code and fetches it; it runs from the next start on. A build without an
 * address for updates never does. One that has it must also name the certificate that the code is signed with.
 */
export async function checkForUpdate(): Promise<void> {
  if (!Updates.isEnabled) return;
  try {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (isAvailable) await Updates.fetchUpdateAsync();
  } catch {
    // The next start looks again.
  }
}

/** What the running update is called, as "v12"; nothing when the app runs as it was installed. */
export async function runningUpdate(): Promise<string | undefined> {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
  const { metadata } = Updates.manifest as { metadata?: { label?: string } };
  return metadata?.label;
}
