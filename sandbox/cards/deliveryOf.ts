import type { CreditCardTrackingStep } from '../../src/services/CreditCardsService.types.ts';
import { addDays } from '../frame/calendar.ts';

const STEPS = ['Pedido recibido', 'Tarjeta en producción', 'En camino', 'Entregada'];

/** How far a card has come that arrives so many days after it was asked for. */
export function deliveryOf(
  requestedOn: string | undefined,
  today: string,
  days: number,
): CreditCardTrackingStep[] {
  if (!requestedOn) return [];
  return STEPS.map((title, index) => {
    const day = addDays(requestedOn, Math.round((index * days) / (STEPS.length - 1)));
    const isDone = day <= today;
    return {
      status: isDone ? 'OK' : 'ABSENT',
      title,
      dateText: isDone ? day.split('-').reverse().join('/') : '',
      subtitle: [],
    };
  });
}
