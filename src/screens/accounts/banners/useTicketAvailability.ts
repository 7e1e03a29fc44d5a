import { EntradaUnoService } from '@/services/EntradaUnoService';

import { useQuickAnswer } from '../home/useQuickAnswer';

/** The customer's event tickets; null when there are none, nothing while that isn't known. */
export const useTicketAvailability = () => useQuickAnswer(EntradaUnoService.checkTicketAvailability);
