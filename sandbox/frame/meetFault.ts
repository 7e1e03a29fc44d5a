import type { Fault } from '../doors.ts';
import type { Bank } from './Bank.ts';

/** Returns the fault planned for this call, if any, and counts its `times` down. */
export function meetFault({ faults }: Bank, method: string, path: string): Fault | undefined {
  const index = faults.findIndex(
    (fault) => (!fault.method || fault.method.toUpperCase() === method) && fits(fault.path, path),
  );
  const fault = faults[index];
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) faults.splice(index, 1, ...(fault.next ? [fault.next] : []));
  return fault;
}

function fits(wanted: string, path: string) {
  if (wanted === '**') return true;
  const segments = wanted.replace(/^\/?((lumonet|onboarding)\/)?/, '').split('/');
  const called = path.split('/');
  return (
    segments.length === called.length &&
    segments.every((segment, index) => segment === '*' || segment === called[index])
  );
}
