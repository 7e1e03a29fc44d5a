import { UserPhoneService } from '@/services/UserPhoneService';
import { AppActions } from '@/store/appSlice';
import { briefly } from '@/utils/openCalls';

/** Loads the customer's phone, and whether the home has to ask for its validation. On a failure it doesn't ask. */
export async function checkValidatedPhone(): Promise<void> {
  const phone = await briefly(UserPhoneService.phoneDetail).catch(() => undefined);
  if (!phone) return;
  const { countryCode, areaCode, number, validated } = phone;
  if (!validated) AppActions.setValidatedPhone({ validatedPhone: false });
  AppActions.setUserPhone({ userPhone: { countryCode, areaCode, number, prefix: '15' } });
}
