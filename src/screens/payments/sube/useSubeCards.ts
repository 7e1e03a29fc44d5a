import { SubeService } from '@/services/SubeService';
import { useAnswer } from '@/utils/useAnswer';

/** The saved cards. Whoever shows them says when they can't be had. */
export const useSubeCards = () => useAnswer({ about: 'cards', ask: SubeService.getCards });
