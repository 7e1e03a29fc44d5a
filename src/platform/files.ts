import { Directory, File, Paths } from 'expo-file-system';

/** Android refuses URLs with these three characters, which `Paths.join` leaves as they are. */
const encoded = (url: string) => url.replace(/[[\]|]/g, encodeURIComponent);

/**
 * Writes a Base64 document to the app's documents and returns its path. Replaces a file of the same name. `name` and
 * `folder` must not contain separators.
 */
export async function write(name: string, base64: string, folder?: string): Promise<string> {
  const place = folder ? new Directory(encoded(Paths.join(Paths.document, folder))) : Paths.document;
  place.create({ intermediates: true, idempotent: true });
  const file = new File(encoded(Paths.join(place, name)));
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
