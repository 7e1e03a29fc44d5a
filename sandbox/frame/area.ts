import type { Bank } from './Bank.ts';
import type { Call } from './Call.ts';
import type { Guide } from './Guide.ts';

type Handler<State> = (call: Call, state: State) => unknown;

type Definition<State> = {
  /** The API it belongs to: "lumonet" unless said. */
  base?: 'lumonet' | 'onboarding';
  /** What this area alone keeps, as it is after a reset. May plan work on the bank's clock. */
  start?: (bank: Bank) => State;
  /**
   * "METHOD path" to what the call answers: any value, sent as JSON, or nothing. Throw a `Refusal` to refuse.
   * Paths without `:names` are tried first, whatever the order.
   */
  routes: Record<string, Handler<State>>;
  /** What the bank's start page tells people about this area, and lets them switch there. */
  guide?: (bank: Bank, state: State) => Guide;
};

export type Area = {
  base: 'lumonet' | 'onboarding';
  /** This area's state in a bank: for its own calls, and for areas that build on it. */
  of(bank: Bank): unknown;
  routes: [route: string, answer: (call: Call) => unknown][];
  guide(bank: Bank): Guide | undefined;
};

/** One part of the backend. Every area exported by a file in sandbox/areas is served. */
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
