import { write } from '@/platform/files';

/** Keeps a name that came from outside from leading into another folder or to a hidden file. */
const safe = (name: string) => name.replace(/^\.|[/\\\p{Cc}]/gu, '-');

/**
 * Writes a document received in Base64 among the app's documents, in place of one of the same name, and gives its
 * path. With a folder of its own, documents that share a name don't replace each other.
 */
export const writeFile = (name: string, base64: string, folder?: string): Promise<string> =>
  write(safe(name), base64, folder && safe(folder));
