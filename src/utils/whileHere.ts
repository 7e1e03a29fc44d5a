import { currentPage } from './currentPage';

/**
 * Waits for an answer that opens something, navigates or informs the customer. Never settles if the customer has left
 * the page by then, so that nothing interrupts them on another one. Call it right at the press, and around `waitFor`,
 * never inside: the loader would stay.
 */
export function whileHere<Result>(work: Promise<Result>): Promise<Result> {
  const asked = currentPage();
  return new Promise((resolve, reject) => {
    const unlessLeft =
      <Value>(settle: (value: Value) => void) =>
      (value: Value) => {
        if (currentPage() === asked) settle(value);
      };
    work.then(unlessLeft(resolve), unlessLeft(reject));
  });
}
