import { changeOnce } from '@/navigation/confirm/changeOnce';
import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';
import { showGenericError } from '@/store/showGenericError';

import { isSaved } from '../isSaved';

/** Deletes a saved card, and shows an error if that fails. */
export const removeCard = (card: SubeCard, onAccepted: () => void): Promise<void> =>
  changeOnce({
    send: SubeService.deleteCard,
    isDone: async (removed: SubeCard) => !(await isSaved(removed)),
    onRefused: showGenericError,
    onAccepted,
    place: 'SUBE',
  })(card);
