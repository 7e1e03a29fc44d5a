import { CryptoService } from '@/services/CryptoService';
import { AppActions } from '@/store/appSlice';
import { EnumUserCryptoStatus } from '@/store/crypto';
import SessionStore from '@/store/SessionStore';

async function checkUserCryptoStatus(): Promise<void> {
  const isEnabled = await CryptoService.isUserEnabledToUseCrypto().catch(() => undefined);
  if (isEnabled !== undefined) SessionStore.cryptoEnabled = isEnabled;
  const known = isEnabled ? EnumUserCryptoStatus.ENABLED : EnumUserCryptoStatus.DISABLED;
  const payload = isEnabled === undefined ? EnumUserCryptoStatus.BAD_RESPONSE : known;
  AppActions.setIsUserEnabledToUseCrypto({ payload });
}

/** Finds out whether the customer may trade coins; a link into them opens nothing before. Never fails. */
export const useIsUserEnabledToUseCrypto = () => ({ checkUserCryptoStatus });
