import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { gunzipSync } from 'node:zlib';

import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

import type { Person } from './Person.ts';

const program = fileURLToPath(import.meta.resolve('zxing-wasm/reader/zxing_reader.wasm'));
let ready: Promise<void> | undefined;

async function loadReader() {
  const { buffer } = new Uint8Array(await readFile(program));
  prepareZXingModule({ overrides: { wasmBinary: buffer } });
}

/**
 * Unpacks an identity picture: a JPEG in Base64, compressed by gzip, and again in Base64. Returns `undefined` for
 * anything else.
 */
export function photoOf(packed: unknown) {
  try {
    const base64 = gunzipSync(Buffer.from(String(packed), 'base64')).toString();
    const bytes = Buffer.from(base64, 'base64');
    return bytes[0] === 0xff && bytes[1] === 0xd8 ? bytes : undefined;
  } catch {
    return undefined;
  }
}

/** Reads a person's data from the barcode on one of the photos. Returns `undefined` if there is none to read. */
export async function readDocument(photos: unknown[]): Promise<Person | undefined> {
  ready ??= loadReader();
  await ready;
  for (const photo of photos.map(photoOf)) {
    const found = photo ? await readBarcodes(new Uint8Array(photo), { formats: ['PDF417'] }) : [];
    for (const { text } of found) {
      const person = personOf(text);
      if (person) return person;
    }
  }
  return undefined;
}

/** Reads a barcode's fields. In older documents, it begins with the separator, and the fields have another order. */
function personOf(barcode: string): Person | undefined {
  const fields = barcode.split('@').map((field) => field.trim());
  const places = barcode.startsWith('@') ? [10, 4, 5, 8, 1, 7] : [0, 1, 2, 3, 4, 6];
  const [order, lastNames, names, gender, number, birthDate] = places.map((place) => fields[place]);
  if (!order || !lastNames || !names || !gender || !number || !birthDate) return undefined;
  return { order, lastNames, names, gender, number: number.replace(/\D/g, ''), birthDate };
}
