export const restartApp = () => window.location.reload();

/** Restarts the app: most browser windows can't be closed by their page. */
export function exitApp(): void {
  window.close(); // only works if the app was installed or opened by a script
  restartApp();
}
