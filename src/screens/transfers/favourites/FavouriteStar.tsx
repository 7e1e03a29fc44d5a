import { Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

/** A star, which is filled for a favourite. */
export const FavouriteStar = ({ isFavourite }: { isFavourite: boolean }) => (
  <Zivu name="star" size={24} stroke={Colors.dodgerBlue} fill={isFavourite ? Colors.dodgerBlue : undefined} />
);
