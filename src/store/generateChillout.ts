import type { Action } from 'redux';

export type ChilloutAction = Action<string> & Record<string, unknown>;
type Handler<State, Payload> = (state: State, payload: Payload) => Partial<State> | undefined;
// biome-ignore lint/suspicious/noExplicitAny: each handler of a table names its own payload
type Handlers<State> = Record<string, Handler<State, any>>;

type PayloadOf<H> = H extends (state: never, payload: infer Payload) => unknown ? Payload : never;
/** What a setter takes: nothing when its handler reads no payload. */
type Creator<H> = H extends () => unknown
  ? () => ChilloutAction
  : H extends (state: never) => unknown
    ? () => ChilloutAction
    : (payload: PayloadOf<H>) => ChilloutAction;

/**
 * A slice from a table of named handlers. Each name is an action type and a creator of that action; a handler
 * answers the fields that change. One that fails changes nothing.
 */
export function generateChillout<State extends object, Table extends Handlers<State>>(
  handlers: Table,
  initialState: State,
) {
  const reducer = (state: State = initialState, action: Action<string>): State => {
    const handler = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
    if (!handler) return state;
    try {
      const changes = handler(state, action);
      return changes ? { ...state, ...changes } : state;
    } catch {
      return state; // a wrong payload must not bring down every screen
    }
  };
  const actions = Object.fromEntries(
    Object.keys(handlers).map((type) => [type, (payload?: object) => ({ type, ...payload })]),
  ) as { [Name in keyof Table]: Creator<Table[Name]> };
  return { reducer, actions };
}
