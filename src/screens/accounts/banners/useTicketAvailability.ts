import { EntradaUnoService } from '@/services/EntradaUnoService';

import { useQuickAnswer } from '../home/useQuickAnswer';

/** Loads the customer's event tickets: `undefined` while loading, `null` when there are none. */
export const useTicketAvailability = () => useQuickAnswer(EntradaUnoService.checkTicketAvailability);
