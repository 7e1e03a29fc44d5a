import type { ChilloutAction } from './generateChillout';
import { storeHolder } from './storeHolder';

// biome-ignore lint/suspicious/noExplicitAny: the setters keep the payload types of their creators
type Creators = Record<string, (payload?: any) => ChilloutAction>;

/** Turns action creators into functions that dispatch to the store, and can be called from anywhere. */
export function mapDispatchableActions<Table extends Creators>(creators: Table): Table {
  return Object.fromEntries(
    Object.entries(creators).map(([name, create]) => [
      name,
      (payload?: unknown) => storeHolder.current?.dispatch(create(payload)),
    ]),
  ) as Table;
}
