import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';

const type = 'application/pdf';

/** Opens a document in the phone's viewer. Resolves once the viewer is open; throws if there is none. */
export async function showPdf(path: string): Promise<void> {
  const file = new File(path);
  const preview = () => file.preview({ mimeType: type });
  if (Platform.OS !== 'android' || !(await file.canPreview({ mimeType: type }))) return preview();
  // On Android, `preview` lets every app that shows PDFs read the document. This call lets only the chosen one, but may
  // be refused while an earlier one is unanswered. It isn't awaited, since it ends when the viewer is closed.
  const flags = 1; // FLAG_GRANT_READ_URI_PERMISSION
  void startActivityAsync('android.intent.action.VIEW', { data: file.contentUri, type, flags }).catch(
    preview,
  );
}
