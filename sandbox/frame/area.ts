import type { Bank } from './Bank.ts';
import type { Call } from './Call.ts';
import type { Guide } from './Guide.ts';

type Handler<State> = (call: Call, state: State) => unknown;

type Definition<State> = {
  /** The API that the area belongs to. Default: "lumonet". */
  base?: 'lumonet' | 'onboarding';
  /** Creates the area's own state for a new bank, as after a reset. May plan jobs on the bank's clock. */
  start?: (bank: Bank) => State;
  /**
   * The handlers by "METHOD path". What one returns is sent as JSON, `undefined` as an empty answer. To refuse a call,
   * throw a `Refusal`. Paths without `:names` are tried first, whatever the order.
   */
  routes: Record<string, Handler<State>>;
  /** Returns the area's chapter of the start page: explanations and switches. */
  guide?: (bank: Bank, state: State) => Guide;
};

export type Area = {
  base: 'lumonet' | 'onboarding';
  /** Returns the area's state in a bank, for its own routes and for other areas. */
  of(bank: Bank): unknown;
  routes: [route: string, answer: (call: Call) => unknown][];
  guide(bank: Bank): Guide | undefined;
};

/** Defines one part of the backend. Every area that a file in `sandbox/areas` exports is served. */
export function area<State = undefined>({ base = 'lumonet', start, routes, guide }: Definition<State>) {
  const states = new WeakMap<Bank, { state: State }>();

  function of(bank: Bank): State {
    const known = states.get(bank);
    if (known) return known.state;
    const state = start?.(bank) as State;
    states.set(bank, { state });
    return state;
  }

  return {
    base,
    of,
    routes: Object.entries(routes).map(([route, answer]): Area['routes'][number] => [
      route,
      (call) => answer(call, of(call.bank)),
    ]),
    guide: (bank) => guide?.(bank, of(bank)),
  } satisfies Area;
}
