import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

export type PickedFile = {
  uri: string;
  name: string;
  type: string;
  size: number;
  /** What is in it. A file that is larger than asked isn't read. */
  base64?: string;
};

/** Lets the customer choose a file of these kinds, and reads it. Gives nothing when they change their mind. */
export async function pickFile(kinds: string[], largest: number): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kinds });
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  const copy = new File(asset.uri); // the system made it for us
  try {
    const { uri, name, mimeType: type = copy.type, size = copy.size } = asset;
    const file = { uri, name, type, size };
    return size > largest ? file : { ...file, base64: await copy.base64() };
  } finally {
    copy.delete();
  }
}
