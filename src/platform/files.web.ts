import { documents } from './documents';

/** Decodes Base64. A plain loop: `Uint8Array.from` would freeze the page for a second with a long contract. */
function decode(base64: string) {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return bytes;
}

/** The bank's documents are PDFs, but some of their names don't say so, and a download is called after its name. */
const fileOf = (name: string) => (/\.pdf$/i.test(name) ? name : `${name}.pdf`);

export async function write(name: string, base64: string, folder?: string): Promise<string> {
  const path = ['documents', folder, name].filter(Boolean).join('/');
  documents.set(path, new File([decode(base64)], fileOf(name), { type: 'application/pdf' }));
  return path;
}

export const exists = async (path: string): Promise<boolean> => documents.has(path);

export async function remove(path: string): Promise<void> {
  documents.delete(path);
}
