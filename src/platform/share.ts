import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Opens the system's share sheet for a document. */
export const shareFile = (path: string, title: string): Promise<void> =>
  shareAsync(path, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: title });

/** Opens the system's share sheet for a text. Dismissing it is no failure. */
export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
