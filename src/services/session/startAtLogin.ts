import { callOffLogin } from './awaitedLogin';
import { endOpenSession } from './endOpenSession';

/** For whatever shows the login without `showLogin`: nobody is in there, nor comes in behind it. */
export function startAtLogin(): void {
  callOffLogin();
  endOpenSession();
}
