// Browsers have no keychain. This module encrypts each text with a key that the browser keeps and no script can export:
// a copy of the stored data can't be read.

const ENTRIES = 'entries';
const KEYS = 'keys';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('keychain', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(ENTRIES);
    request.result.createObjectStore(KEYS);
  };
  return settled(request);
}

async function store(name: string, mode: IDBTransactionMode = 'readonly'): Promise<IDBObjectStore> {
  database ??= open();
  database.catch(() => {
    database = undefined;
  });
  return (await database).transaction(name, mode).objectStore(name);
}

/** Returns the stored key, or creates it. If two windows create one at the same time, both use the first. */
async function encryptionKey(): Promise<CryptoKey> {
  const kept = await settled<CryptoKey | undefined>((await store(KEYS)).get('key'));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const keys = await store(KEYS, 'readwrite');
  const first = await settled<CryptoKey | undefined>(keys.get('key'));
  if (first) return first;
  await settled(keys.put(made, 'key'));
  return made;
}

type Entry = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

/** The parameters of the encryption. They include the entry's name, so that entries can't be swapped. */
const algorithm = (iv: Entry['iv'], key: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(key),
});

async function read(key: string): Promise<string | null> {
  const entry = await settled<Entry | undefined>((await store(ENTRIES)).get(key));
  if (!entry) return null;
  const data = await crypto.subtle.decrypt(algorithm(entry.iv, key), await encryptionKey(), entry.data);
  return new TextDecoder().decode(data);
}

export const getItem = (key: string): Promise<string | null> => read(key).catch(() => null);

export async function setItem(key: string, value: string): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    algorithm(iv, key),
    await encryptionKey(),
    new TextEncoder().encode(value),
  );
  await settled((await store(ENTRIES, 'readwrite')).put({ iv, data } satisfies Entry, key));
}

export async function removeItem(key: string): Promise<void> {
  await settled((await store(ENTRIES, 'readwrite')).delete(key));
}
