import { Directory, File, Paths } from 'expo-file-system';

/**
 * Writes a Base64 document to the app's documents and returns its path. Replaces a file of the same name. `name` and
 * `folder` must not contain separators.
 */
export async function write(name: string, base64: string, folder?: string): Promise<string> {
  const place = folder ? new Directory(Paths.document, folder) : Paths.document;
  place.create({ intermediates: true, idempotent: true });
  const file = new File(place, name);
  await file.write(base64, { encoding: 'base64' });
  return file.uri;
}

export async function exists(path: string): Promise<boolean> {
  try {
    return new File(path).exists;
  } catch {
    return false;
  }
}

export async function remove(path: string): Promise<void> {
  const file = new File(path);
  if (file.exists) file.delete();
}
