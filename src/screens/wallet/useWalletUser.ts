import type { ModoUser } from '@/services/ModoService.types';
import { useStore } from '@/store/useStore';

const nobody: Partial<ModoUser> = {};

/** Who the last sign-in to the wallet found. Without one, nothing of them is known. */
export function useWalletUser(): Partial<ModoUser> {
  const user = useStore(({ app }) => app.modoUserData);
  return user && !Array.isArray(user) ? user : nobody;
}
