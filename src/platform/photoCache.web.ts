const held = new Set<string>();

/** Notes a photo for `forgetPhotos`: a browser keeps it in memory until it is told otherwise. */
export function holdPhoto(uri: string): string {
  held.add(uri);
  return uri;
}

/** Deletes every photo that the app took. They don't outlive the page. */
export async function forgetPhotos(): Promise<void> {
  for (const uri of held) URL.revokeObjectURL(uri);
  held.clear();
}
