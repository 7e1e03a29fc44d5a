import { AppPicture } from '@/components';
import type { SubeCard } from '@/services/SubeService.types';
import Formatter from '@/utils/Formatter';

import { SavedCards } from '../../saved/SavedCards';

type Props = { cards: readonly SubeCard[]; onPressItem: (card: SubeCard) => void };

/** The saved cards, side by side. A press starts a load. */
export const SubeCardsCarousel = ({ cards, onPressItem }: Props) =>
  cards.length > 0 ? (
    <SavedCards
      cards={cards.map((card) => ({
        number: Formatter.maskSube(card.cardNumber),
        owner: card.cardOwnerFullName,
        right: <AppPicture name="sube" width={39} height={16} accessibilityLabel="SUBE" />,
        onPress: () => onPressItem(card),
      }))}
    />
  ) : null;
