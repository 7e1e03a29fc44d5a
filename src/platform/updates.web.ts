// A browser loads the newest version with every visit.
export const checkForUpdate = async (): Promise<void> => undefined;
export const runningUpdate = async (): Promise<string | undefined> => undefined;

/** The script that starts the app. Every release gives it a new name. */
const START = /\/_expo\/static\/js\/web\/index-\w+\.js/;

/**
 * Reloads the page if a release has replaced it while it was open, since the files that it would still load are gone,
 * and if `isWanted` still agrees. Resolves to whether it does.
 */
export async function leaveOldRelease(isWanted: () => boolean): Promise<boolean> {
  const page = await fetch('/', { cache: 'no-store' })
    .then((answer) => answer.text())
    .catch(() => '');
  const [start] = START.exec(page) ?? [];
  const isOld = start !== undefined && !document.querySelector(`script[src="${start}"]`);
  if (!isOld || !isWanted()) return false;
  window.location.reload();
  return true;
}
