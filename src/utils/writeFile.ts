import { write } from '@/platform/files';

/** Sanitizes a file name from outside, so that it can't lead to another folder or a hidden file. */
const safe = (name: string) => name.replace(/^\.|[/\\\p{Cc}]/gu, '-');

/**
 * Writes a document received in Base64 among the app's documents, in place of one of the same name, and gives its
 * path. With a folder of its own, documents that share a name don't replace each other.
 */
export const writeFile = (name: string, base64: string, folder?: string): Promise<string> =>
  write(safe(name), base64, folder && safe(folder));
