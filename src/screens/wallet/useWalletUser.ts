import type { ModoUser } from '@/services/ModoService.types';
import { useStore } from '@/store/useStore';

const nobody: Partial<ModoUser> = {};

/** Returns the user of the last sign-in to the wallet, or an empty object. */
export function useWalletUser(): Partial<ModoUser> {
  const user = useStore(({ app }) => app.modoUserData);
  return user && !Array.isArray(user) ? user : nobody;
}
