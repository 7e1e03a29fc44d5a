const held = new Set<string>();

/** Registers a photo for `forgetPhotos`: browsers keep it in memory until it is revoked. */
export function holdPhoto(uri: string): string {
  held.add(uri);
  return uri;
}

/** Deletes every photo that the app took since the page was opened: older ones are gone already. */
export async function forgetPhotos(): Promise<void> {
  for (const uri of held) URL.revokeObjectURL(uri);
  held.clear();
}
