import { FciMovementItem } from './FciMovementItem';
import { FundLineList } from './FundLineList';

/** The history of the money put into funds and taken out. */
export const FciMovementsScreen = () => (
  <FundLineList renderLine={(line) => <FciMovementItem item={line} />} testID="FciMovementsScreen" />
);
