import { completeDrawings } from './pictograms';

let loading: Promise<void> | undefined;

/** Loads the drawings that the start and the login don't need. Must be done before a feature opens. */
export function loadDrawings(): Promise<void> {
  loading ??= Promise.all([import('./laterPictograms'), import('./illustrations/illustrations')]).then(
    ([{ laterPictograms }, { illustrations }]) => completeDrawings(laterPictograms, illustrations),
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
