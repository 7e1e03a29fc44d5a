import { type Biometry, readBiometry } from '@/services/readBiometry';

/** Returns the biometry for a login without a password; `undefined` until the customer has set it up. */
export async function findBiometry(): Promise<Biometry | undefined> {
  const { biometry, owner } = await readBiometry();
  return owner ? biometry : undefined;
}
