import { File } from 'expo-file-system';

/** Shows a document in the phone's viewer. Done once the viewer is up; fails when there is none. */
export const showPdf = (path: string): Promise<void> =>
  new File(path).preview({ mimeType: 'application/pdf' });
