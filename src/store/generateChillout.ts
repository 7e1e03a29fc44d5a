import type { Action } from 'redux';

export type ChilloutAction = Action<string> & Record<string, unknown>;
type Handler<State, Payload> = (state: State, payload: Payload) => Partial<State> | undefined;
// biome-ignore lint/suspicious/noExplicitAny: each handler of a table names its own payload
type Handlers<State> = Record<string, Handler<State, any>>;

type PayloadOf<H> = H extends (state: never, payload: infer Payload) => unknown ? Payload : never;
/** The type of an action creator: it takes a payload only if its handler reads one. */
type Creator<H> = H extends () => unknown
  ? () => ChilloutAction
  : H extends (state: never) => unknown
    ? () => ChilloutAction
    : (payload: PayloadOf<H>) => ChilloutAction;

/**
 * Creates a slice of the store from a table of handlers. Each key becomes an action type and an action creator.
 * Handlers return the fields to change; if one throws, nothing changes.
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
      return state; // a wrong payload must not crash the app
    }
  };
  const actions = Object.fromEntries(
    Object.keys(handlers).map((type) => [type, (payload?: object) => ({ type, ...payload })]),
  ) as { [Name in keyof Table]: Creator<Table[Name]> };
  return { reducer, actions };
}
