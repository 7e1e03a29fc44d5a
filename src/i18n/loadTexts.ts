import { addTexts } from './getText';

let loading: Promise<void> | undefined;

/** Brings the texts of the features. Everything that opens one waits for it, so screens never see a gap. */
export function loadTexts(): Promise<void> {
  loading ??= import('./laterTexts').then(
    ({ laterTexts }) => addTexts(laterTexts),
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
