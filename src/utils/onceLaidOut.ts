/** Scrolls now and in the next frame: Android may scroll before it has laid out the new sizes that the app hears of. */
export function onceLaidOut(scroll: () => void): void {
  scroll();
  requestAnimationFrame(scroll);
}
