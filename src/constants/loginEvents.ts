import { rows } from './eventRows';

/** The events of the login, which are also in `Events`. Apart, so that the login loads without all the others. */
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
