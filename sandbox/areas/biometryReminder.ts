import { area } from '../frame/area.ts';

/** How often the app may invite a customer to log in with face or finger, in days. */
export const biometryReminder = area({
  base: 'onboarding',
  routes: { 'GET api/v1/onboardings/biometric-setup-recurrence': () => 30 },
});
