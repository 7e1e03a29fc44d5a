import { calendarDay } from '@/utils/calendarDay';

const steps = {
  ArrowLeft: [-1, 'day'],
  ArrowRight: [1, 'day'],
  ArrowUp: [-1, 'week'],
  ArrowDown: [1, 'week'],
  PageUp: [-1, 'month'],
  PageDown: [1, 'month'],
} as const;

/** Returns the day ("2025-03-10") that a key leads to, or `undefined` if a calendar has no use for the key. */
export function stepDay(day: string, key: string): string | undefined {
  if (!Object.hasOwn(steps, key)) return undefined;
  const [amount, unit] = steps[key as keyof typeof steps];
  return calendarDay(day).add(amount, unit).format('YYYY-MM-DD');
}
