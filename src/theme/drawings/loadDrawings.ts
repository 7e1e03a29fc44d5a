import { completePictograms } from './pictograms';

let loading: Promise<void> | undefined;

/** Brings the drawings that the start and the login don't need. Everything that opens a feature waits for it. */
export function loadDrawings(): Promise<void> {
  loading ??= import('./laterPictograms').then(
    ({ laterPictograms }) => completePictograms(laterPictograms),
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
