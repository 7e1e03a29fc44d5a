import { rows } from './eventRows';

/** A part of `Events`: the login is the first thing that loads, and reports nothing else. */
export const loginEvents = rows({
  LOGIN: { token: 'key' },
  LOGIN_SUCCESSFUL: { token: 'key' },
  LOGIN_FAIL_INTERNET: {},
  LOGIN_FAIL_INTENTOS: {},
  LOGIN_FAIL_REVISON: {},
  LOGIN_FAIL_VARIOS_MOTIVOS: {},
  LOGIN_FAIL_INCORRECTO: {},
  LOGIN_FAIL_OTROS: {},
});
