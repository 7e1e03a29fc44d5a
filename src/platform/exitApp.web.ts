/** A page can't end itself, and an empty one would look broken: the app starts again from its first screen. */
export function exitApp(): void {
  window.close(); // works where the app has a window of its own
  window.location.reload();
}
