import { File } from 'expo-file-system';

/** Opens a document in the phone's viewer. Resolves once the viewer is open; throws if there is none. */
export const showPdf = (path: string): Promise<void> =>
  new File(path).preview({ mimeType: 'application/pdf' });
