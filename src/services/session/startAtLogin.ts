import { callOffLogin } from './awaitedLogin';
import { endOpenSession } from './endOpenSession';

/** Ends the session and any login in progress. For when the login appears without `showLogin`. */
export function startAtLogin(): void {
  callOffLogin();
  endOpenSession();
}
