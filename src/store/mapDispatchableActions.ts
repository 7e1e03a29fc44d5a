import type { ChilloutAction } from './generateChillout';
import { storeHolder } from './storeHolder';

// biome-ignore lint/suspicious/noExplicitAny: the setters keep the payload types of their creators
type Creators = Record<string, (payload?: any) => ChilloutAction>;

/** Setters that write straight into the one store, from anywhere. */
export function mapDispatchableActions<Table extends Creators>(creators: Table): Table {
  return Object.fromEntries(
    Object.entries(creators).map(([name, create]) => [
      name,
      (payload?: unknown) => storeHolder.current?.dispatch(create(payload)),
    ]),
  ) as Table;
}
