import { getText } from '@/i18n/getText';

/** Returns the greeting for a time of day. */
export function greet(date: Date): string {
  const hour = date.getHours();
  if (hour < 6 || hour >= 20) return getText('greeting.goodNight');
  return getText(hour < 12 ? 'greeting.goodMorning' : 'greeting.goodAfternoon');
}
