import { DollarMepService } from '@/services/DollarMepService';
import { AppActions } from '@/store/appSlice';
import { lookLater } from '@/utils/bankNews';

/**
 * Turns automatic accreditation on and off. The switch only moves once the bank has agreed. A failure shows no error,
 * which would seem to be about the purchase that the customer may be making by then. As the answer may have been lost,
 * the pages look for the setting again, without a loader over that purchase.
 */
export async function setAutomaticAccreditationStatus(payload: boolean): Promise<void> {
  try {
    await DollarMepService.setAutomaticAccreditationStatus(payload);
    AppActions.setDollarMEPAutomaticAccreditation({ payload });
  } catch {
    void lookLater();
  }
}
