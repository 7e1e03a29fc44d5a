let following = false;

/**
 * Makes the page end where a phone's keyboard begins, and keeps the focused field in view. Otherwise browsers draw the
 * keyboard over the page.
 */
export function followKeyboard(): void {
  const { visualViewport: seen } = window;
  const page = document.getElementById('root');
  if (following || !seen || !page) return;
  following = true;
  const follow = () => {
    const field = document.activeElement;
    if (seen.scale !== 1) return; // the customer has zoomed in
    const free = Math.ceil(seen.height); // `clientHeight` is a whole number, too, and may be rounded up
    const isKeyboardOpen = free < document.body.clientHeight && free < page.clientHeight;
    if (isKeyboardOpen && field?.closest('dialog')) return; // a dialog makes room by itself
    page.style.height = `${seen.height}px`;
    page.style.flex = 'none';
    page.style.marginTop = `${seen.offsetTop}px`;
    field?.scrollIntoView({ block: 'nearest' });
  };
  seen.addEventListener('resize', follow);
  seen.addEventListener('scroll', follow);
}
