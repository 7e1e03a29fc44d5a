/** Fits a dialog or popover into the part of the window that a phone's keyboard leaves free, from now on. */
export function fitAboveKeyboard({ style }: HTMLElement): () => void {
  const { visualViewport: seen } = window;
  const follow = () => {
    if (seen?.scale !== 1) return; // the customer has zoomed in
    style.height = `${seen.height}px`;
    style.top = `${seen.offsetTop}px`;
  };
  follow();
  seen?.addEventListener('resize', follow);
  seen?.addEventListener('scroll', follow);
  return () => {
    seen?.removeEventListener('resize', follow);
    seen?.removeEventListener('scroll', follow);
  };
}
