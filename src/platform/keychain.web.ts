// Browsers have no keychain. This module encrypts each text with a key that the browser keeps and no script can export:
// a copy of the stored data can't be read.

import { withMemory } from './withMemory';

const ENTRIES = 'entries';
const KEYS = 'keys';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('keychain', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(ENTRIES);
    request.result.createObjectStore(KEYS);
  };
  return settled(request);
}

/** Opens the database each time: browsers may cut a connection while the page is in the background. */
async function store(name: string, mode: IDBTransactionMode = 'readonly'): Promise<IDBObjectStore> {
  const database = await open();
  const opened = database.transaction(name, mode).objectStore(name);
  database.close(); // takes effect after the transaction
  return opened;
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

async function write(key: string, value: string): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    algorithm(iv, key),
    await encryptionKey(),
    new TextEncoder().encode(value),
  );
  await settled((await store(ENTRIES, 'readwrite')).put({ iv, data } satisfies Entry, key));
}

async function remove(key: string): Promise<void> {
  await settled((await store(ENTRIES, 'readwrite')).delete(key));
}

/** Browsers refuse to store texts when site data are blocked. */
export const { getItem, setItem, removeItem } = withMemory({ read, write, remove });
