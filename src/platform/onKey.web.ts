/** Calls `act` for every key, wherever the focus is. Returns a function that ends this. */
export function onKey(act: () => void): () => void {
  document.addEventListener('keydown', act, true);
  return () => document.removeEventListener('keydown', act, true);
}
