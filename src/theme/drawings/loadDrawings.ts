import { completeDrawings } from './pictograms';

let loading: Promise<void> | undefined;

/** Brings the drawings that the start and the login don't need. Everything that opens a feature waits for it. */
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
