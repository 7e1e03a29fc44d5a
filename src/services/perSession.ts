import SessionStore from '@/store/SessionStore';

/** Makes a thing when it is first asked for, and another one after the next login. */
export function perSession<Thing>(make: () => Thing): () => Thing {
  let made: { token: string; thing: Thing } | undefined;
  return function get(): Thing {
    const { token } = SessionStore.user;
    if (made?.token !== token) made = { token, thing: make() };
    return made.thing;
  };
}
