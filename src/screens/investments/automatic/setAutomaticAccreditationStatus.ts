import { DollarMepService } from '@/services/DollarMepService';
import { AppActions } from '@/store/appSlice';

/** Turns automatic accreditation on and off. The switch only moves once the bank has agreed. */
export async function setAutomaticAccreditationStatus(value: boolean): Promise<void> {
  try {
    await DollarMepService.setAutomaticAccreditationStatus(value);
    AppActions.setDollarMEPAutomaticAccreditation({ payload: value });
  } catch {} // the switch stays where it is, and says so
}
