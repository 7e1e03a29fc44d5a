import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

export type RouteName = keyof RootStackParams | keyof GenericStackParams | 'CreditCard';

let available: readonly string[] = [];

/** Called once by the root, with the routes whose features exist. */
export function setAvailableRoutes(names: readonly string[]): void {
  available = names;
}

/** Whether a feature can be opened. An entry to one that can't is not drawn, and a link to it is dropped. */
export function isRouteAvailable(name: RouteName): boolean {
  return available.includes(name);
}
