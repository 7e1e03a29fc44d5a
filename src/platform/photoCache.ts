import { Directory, Paths } from 'expo-file-system';

/** Registers a photo for `forgetPhotos`. Does nothing on phones, where the photos are found by their folder. */
export const holdPhoto = (uri: string): string => uri;

const isPhoto = (name: string) => name === 'ImageManipulator' || name.startsWith('VisionCamera_');

/** Deletes every photo that the app took, also in earlier runs. */
export async function forgetPhotos(): Promise<void> {
  for (const entry of new Directory(Paths.cache).list()) if (isPhoto(entry.name)) entry.delete();
}
