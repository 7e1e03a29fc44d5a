import { SubeService } from '@/services/SubeService';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the saved cards. The caller must show when that fails. */
export const useSubeCards = () => useAnswer({ about: 'cards', ask: SubeService.getCards });
