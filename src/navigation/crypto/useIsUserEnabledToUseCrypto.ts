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

/** Loads whether the customer may trade crypto-currencies. Until then, links to them open nothing. Never fails. */
export const useIsUserEnabledToUseCrypto = () => ({ checkUserCryptoStatus });
