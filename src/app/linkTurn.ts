import { closeModals, hasModals } from '@/components/modals/openModals';
import { untilForeground } from '@/platform/appState';
import { AppActions } from '@/store/appSlice';
import { isOrdering } from '@/store/ordersOnTheWay';
import SessionStore from '@/store/SessionStore';
import { currentPage } from '@/utils/currentPage';
import { navigationRef } from '@/utils/navigationRef';

const LOOK_MS = 100;

/** The names of the pages that show the result of an operation. */
const RESULT = /(Done|Success|CustomError)Screen$/;

const isResult = () => RESULT.test(navigationRef.getCurrentRoute()?.name ?? '');

let latest: object;

/**
 * Waits until a link may open its page. Usually, that only takes closing the open sheets. Those that have opened while the
 * customer was away stay until they are read: they may be the refusal of an order. While an order is on its way, the link
 * waits for its end, and until the customer has left the page with the result. Returns `false` if another link was opened
 * meanwhile, which replaces this one.
 */
export async function linkTurn(): Promise<boolean> {
  const own = {};
  latest = own;
  const pageBefore = currentPage();
  await untilForeground(); // the session may end on the return, and the link then waits for the next one
  const isBusy = () => hasModals() || isOrdering() || (isResult() && currentPage() !== pageBefore);
  // Before a login, closing an error sheet may close the app.
  if (!SessionStore.user.token) AppActions.showError({ errorModal: { show: false } });
  if (!isOrdering()) closeModals();
  // Looks twice, because the result may appear a moment after the operation has ended.
  for (let free = isBusy() ? 0 : 2; free < 2; free = isBusy() ? 0 : free + 1)
    await new Promise((resolve) => setTimeout(resolve, LOOK_MS)); // goes on if the session ends
  return latest === own;
}
