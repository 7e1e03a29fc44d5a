let following = false;

/**
 * Browsers draw a phone's keyboard over the page. From now on the page ends where the keyboard begins, and the field
 * that is being filled in stays in sight.
 */
export function followKeyboard(): void {
  const { visualViewport: seen } = window;
  const page = document.getElementById('root');
  if (following || !seen || !page) return;
  following = true;
  const follow = () => {
    const field = document.activeElement;
    if (seen.scale !== 1) return; // enlarged with two fingers
    if (field?.closest('dialog') && seen.height < page.clientHeight) return; // it makes room by itself
    page.style.height = `${seen.height}px`;
    page.style.flex = 'none';
    page.style.marginTop = `${seen.offsetTop}px`;
    field?.scrollIntoView({ block: 'nearest' });
  };
  seen.addEventListener('resize', follow);
  seen.addEventListener('scroll', follow);
}
