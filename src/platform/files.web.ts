import { documents } from './documents';

export async function write(name: string, base64: string, folder?: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const type = /\.pdf$/i.test(name) ? 'application/pdf' : '';
  const path = ['documents', folder, name].filter(Boolean).join('/');
  documents.set(path, new File([bytes], name, { type }));
  return path;
}

export const exists = async (path: string): Promise<boolean> => documents.has(path);

export async function remove(path: string): Promise<void> {
  documents.delete(path);
}
