import { writeFile } from '@/utils/writeFile';

import { ServiceError } from './http/ServiceError';

/** Writes a PDF of the bank's to a file and gives its path. An answer that holds none counts as a failed call. */
export async function saveDocument(
  name: string,
  base64: string | undefined,
  folder?: string,
): Promise<string> {
  if (!base64) throw new ServiceError(undefined);
  return writeFile(name, base64, folder);
}
