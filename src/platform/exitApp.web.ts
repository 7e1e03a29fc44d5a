/** A page can't end itself: it turns blank for good and takes no more input. Loading it again starts the app. */
export function exitApp(): void {
  document.open(); // empties the page; what listened to it is gone as well
  document.close();
  document.documentElement.style.display = 'none'; // for what a late answer may still draw
  window.close(); // works where the app has a window of its own
}
