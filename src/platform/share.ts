import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Offers a document to the other apps. */
export const shareFile = (path: string, title: string): Promise<void> =>
  shareAsync(path, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: title });

/** Offers a text to the other apps. To dismiss the offer is no failure. */
export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
