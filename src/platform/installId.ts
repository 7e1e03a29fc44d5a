import * as storage from './storage';

const known = new Map<string, Promise<string>>();

async function keptOrNew(key: string): Promise<string> {
  const kept = await storage.getItem(key).catch(() => null);
  if (kept) return kept;
  const { getRandomBytes } = await import('expo-crypto'); // only needed once per installation
  const made = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await storage.setItem(key, made).catch(() => undefined); // without storage, the id lasts until the app closes
  return made;
}

/** Returns a random id, which is created on the first call and stays the same for this installation. */
export function installId(key: string): Promise<string> {
  const id = known.get(key) ?? keptOrNew(key);
  known.set(key, id);
  id.catch(() => known.delete(key));
  return id;
}
