/**
 * Calls `act` for every key, wherever the focus is, and at once for customers who pressed the last button without a
 * finger or a mouse, as with a screen reader. Returns a function that ends this.
 */
export function onKey(act: () => void): () => void {
  if (document.activeElement?.matches(':focus-visible')) act();
  document.addEventListener('keydown', act, true);
  return () => document.removeEventListener('keydown', act, true);
}
