import SessionStore from '@/store/SessionStore';

/** Creates a value on first use, keeps it for the session, and creates a new one after the next login. */
export function perSession<Thing>(make: () => Thing): () => Thing {
  let made: { token: string; thing: Thing } | undefined;
  return function get(): Thing {
    const { token } = SessionStore.user;
    if (made?.token !== token) made = { token, thing: make() };
    return made.thing;
  };
}
