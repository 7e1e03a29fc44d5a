import { FciMovementItem } from './FciMovementItem';
import { FundLineList } from './FundLineList';

/** What went into the funds and came back. */
export const FciMovementsScreen = () => (
  <FundLineList renderLine={(line) => <FciMovementItem item={line} />} testID="FciMovementsScreen" />
);
