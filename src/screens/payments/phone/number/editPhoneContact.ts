import { ServiceError } from '@/services/http/ServiceError';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { AppActions } from '@/store/appSlice';

/** Changes a saved number and says whether the bank has done so. The home asks for the list anew. */
export async function editPhoneContact(
  { phoneNumber: currentPhoneNumber }: PhoneTopUpContact,
  { phoneNumber: newPhoneNumber, phoneOwnerFullName, provider }: PhoneTopUpContact,
): Promise<boolean> {
  try {
    await TelephonyRefillService.editContact({
      currentPhoneNumber,
      newPhoneNumber,
      phoneOwnerFullName,
      provider,
    });
    return true;
  } catch (error) {
    AppActions.showError({ errorModal: { show: true, subtitle: ServiceError.from(error).message } });
    return false;
  }
}
