import { DollarMepService } from '@/services/DollarMepService';
import { AppActions } from '@/store/appSlice';

/**
 * Turns automatic accreditation on and off. The switch only moves once the bank has agreed. A failure shows no error,
 * which would seem to be about the purchase that the customer may be making by then. After a lost answer, the page loads
 * the setting again.
 */
export async function setAutomaticAccreditationStatus(payload: boolean): Promise<void> {
  try {
    await DollarMepService.setAutomaticAccreditationStatus(payload);
    AppActions.setDollarMEPAutomaticAccreditation({ payload });
  } catch {
    // The switch stays where it was.
  }
}
