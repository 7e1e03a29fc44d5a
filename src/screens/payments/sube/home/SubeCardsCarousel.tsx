import { AppPicture } from '@/components';
import type { SubeCard } from '@/services/SubeService.types';
import { useStore } from '@/store/useStore';
import Formatter from '@/utils/Formatter';

import { SavedCards } from '../../saved/SavedCards';

/** The saved cards, one touch away from a load. */
export function SubeCardsCarousel({ onPressItem }: { onPressItem: (card: SubeCard) => void }) {
  const subes = useStore(({ app }) => app.subes);
  if (!subes?.length) return null;
  return (
    <SavedCards
      cards={subes.map((card) => ({
        number: Formatter.maskSube(card.cardNumber),
        owner: card.cardOwnerFullName,
        right: <AppPicture name="sube" width={39} height={16} accessibilityLabel="SUBE" />,
        onPress: () => onPressItem(card),
      }))}
    />
  );
}
