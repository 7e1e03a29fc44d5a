import { type Biometry, readBiometry } from '@/services/readBiometry';

/** With what the customer can log in here in place of a password: nothing until they have set it up. */
export async function findBiometry(): Promise<Biometry | undefined> {
  const { biometry, owner } = await readBiometry();
  return owner ? biometry : undefined;
}
