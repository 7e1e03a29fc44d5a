import { EntradaUnoService } from '@/services/EntradaUnoService';

import { useAnswer } from './useAnswer';

/** The customer's event tickets; null when there are none, nothing while that isn't known. */
export const useTicketAvailability = () => useAnswer(EntradaUnoService.checkTicketAvailability);
