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

/** Lets the customer choose a file of the given MIME types, and reads it. `undefined` if they cancel. */
export async function pickFile(kinds: string[], largest: number): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kinds });
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  const copy = new File(asset.uri); // the picker's temporary copy
  try {
    const { uri, name, mimeType: type = copy.type, size = copy.size } = asset;
    const file = { uri, name, type, size };
    return size > largest ? file : { ...file, base64: await copy.base64() };
  } finally {
    copy.delete();
  }
}
