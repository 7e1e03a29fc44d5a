import { Colors } from '@/theme/Colors';

import { Pill } from './Pill';

/** A fund's performance in percent. A missing value shows in red, not as a gain. */
export function PerformanceComponent({ performant = Number.NaN }: { performant?: number | undefined }) {
  const text = `${Math.abs(performant || 0).toFixed(2)}%`;
  if (performant === 0) return <Pill text={text} background={Colors.lightBlue2} />;
  return performant > 0 ? (
    <Pill arrow="up" text={text} background={Colors.transparentGreen} />
  ) : (
    <Pill arrow="down" text={text} background={Colors.transparentRed} />
  );
}
