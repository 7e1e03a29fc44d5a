import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

export type PickedFile = {
  uri: string;
  name: string;
  type: string;
  size: number;
  /** The content in Base64; absent if the file is larger than allowed. */
  base64?: string;
};

const sizeOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

/**
 * Lets the customer choose a file of the given MIME types, and reads it. `undefined` if they cancel. A file from a cloud
 * may take a while: `waitFor` gets the promise of its content.
 */
export async function pickFile(
  kinds: string[],
  largest: number,
  waitFor: (content: Promise<string>) => Promise<string>,
): Promise<PickedFile | undefined> {
  // The picker would copy the whole file, however large, and freeze the app meanwhile.
  const { assets } = await getDocumentAsync({ type: kinds, copyToCacheDirectory: false });
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  const { uri, name, mimeType, size } = asset;
  const file = { uri, name, type: mimeType ?? '' };
  if (size && size > largest) return { ...file, size };
  const base64 = await waitFor(new File(uri).base64());
  const read = { ...file, size: sizeOf(base64) }; // some clouds don't tell the size before
  return read.size > largest ? read : { ...read, base64 };
}
