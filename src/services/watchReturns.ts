import { onAppState } from '@/platform/appState';
import SessionStore from '@/store/SessionStore';
import { noteReturn } from '@/utils/bankNews';
import { timeout } from '@/utils/wait';

/** The shortest absence that counts. The system's prompts and quick changes of tabs take less. */
const ABSENCE_MS = 5000;
/** Right after a return, Android may still be offline. */
const PAUSE_MS = 1000;

/** Refreshes the open pages when a logged-in customer returns from another app. Returns a function that ends this. */
export function watchReturns(): () => void {
  let leftAt = Date.now(); // a customer who is already away has left during the login
  return onAppState((state) => {
    const absence = Date.now() - leftAt;
    leftAt = state === 'background' ? Date.now() : Number.POSITIVE_INFINITY;
    if (state === 'active' && absence > ABSENCE_MS && SessionStore.user.token)
      void timeout(PAUSE_MS).then(noteReturn);
  });
}
