import { getDocumentAsync } from 'expo-document-picker';

import type { PickedFile } from './pickFile';

const read = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',', 2)[1] ?? '');
    reader.onerror = reject;
    reader.readAsDataURL(file);
  });

/** Lets the customer choose a file of the given MIME types, and reads it. `undefined` if they cancel. */
export async function pickFile(kinds: string[], largest: number): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kinds, base64: false });
  const { file, uri = '' } = assets?.[0] ?? {};
  if (!file) return undefined;
  URL.revokeObjectURL(uri);
  const { name, type, size } = file;
  const picked = { uri, name, type, size };
  return size > largest ? picked : { ...picked, base64: await read(file) };
}
