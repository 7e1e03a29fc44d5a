import { closeModals, hasModals } from '@/components/modals/openModals';
import { isOrdering } from '@/store/ordersOnTheWay';
import { currentPage } from '@/utils/currentPage';
import { navigationRef } from '@/utils/navigationRef';

const LOOK_MS = 100;

/** The names of the pages that show the result of an operation. */
const RESULT = /(Done|Success|CustomError)Screen$/;

const isResult = () => RESULT.test(navigationRef.getCurrentRoute()?.name ?? '');

let latest: object;

/**
 * Waits until a link may open its page. Usually, that only takes closing the open sheets. While an order is on its way,
 * the link waits for its end, and until the customer has left the page with the result. Returns `false` if another link
 * was opened meanwhile, which replaces this one.
 */
export async function linkTurn(): Promise<boolean> {
  const own = {};
  latest = own;
  const pageBefore = currentPage();
  const isBusy = () => hasModals() || isOrdering() || (isResult() && currentPage() !== pageBefore);
  if (!isOrdering()) closeModals();
  // Looks twice, because the result may appear a moment after the operation has ended.
  for (let free = isBusy() ? 0 : 2; free < 2; free = isBusy() ? 0 : free + 1)
    await new Promise((resolve) => setTimeout(resolve, LOOK_MS)); // goes on if the session ends
  return latest === own;
}
