import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

export type RouteName = keyof RootStackParams | keyof GenericStackParams | 'CreditCard';

const available = new Set<string>();

/** Called once by the root, with the routes whose features exist. */
export function setAvailableRoutes(names: readonly string[]): void {
  for (const name of names) available.add(name);
}

/** Whether a feature can be opened. An entry to one that can't is not drawn, and a link to it is dropped. */
export function isRouteAvailable(name: RouteName): boolean {
  return available.has(name);
}
