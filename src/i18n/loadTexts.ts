import { addTexts } from './getText';

let loading: Promise<void> | undefined;

/** Loads the texts of the features. Must be awaited before a feature opens, so that no text is missing there. */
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
