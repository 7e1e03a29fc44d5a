import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { showErrorSheet } from '@/store/showErrorSheet';

/** Registers the phone as secure with a code sent by e-mail. Returns whether it is secure now. */
export async function registerSecurePhone(secondFactor: SecondFactorModalHandle | null): Promise<boolean> {
  const record = await secondFactor?.getToken();
  if (!record) return record === null; // null: it is secure already
  try {
    await SecurePhoneService.makePhoneSecure(record.token);
    return true;
  } catch (error) {
    const reason =
      ServiceError.from(error).code === WRONG_CODE
        ? { title: getText('tokenError'), subtitle: getText('moreInformation.invalidCode') }
        : { subtitle: getText('moreInformation.securePhoneScreen.secureError') };
    showErrorSheet(reason);
    return false;
  }
}
