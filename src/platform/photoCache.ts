import { Directory, Paths } from 'expo-file-system';

/** Notes a photo for `forgetPhotos`. Phones find theirs by the places where they lie. */
export const holdPhoto = (uri: string): string => uri;

const isPhoto = (name: string) => name === 'ImageManipulator' || name.startsWith('VisionCamera_');

/** Deletes every photo that the app took, those of an earlier run among them. */
export async function forgetPhotos(): Promise<void> {
  for (const entry of new Directory(Paths.cache).list()) if (isPhoto(entry.name)) entry.delete();
}
