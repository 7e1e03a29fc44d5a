import type { CreditCardTrackingStep } from '../../src/services/CreditCardsService.types.ts';
import { addDays, writtenDate } from '../frame/calendar.ts';

type Step = CreditCardTrackingStep;

/** The days from the request of a card to its delivery. */
export const DAYS_ON_ITS_WAY = 3;

/** The steps of a delivery, each with the share of `DAYS_ON_ITS_WAY` after which it is done. */
const STEPS: [title: string, share: number][] = [
  ['Pedido recibido', 0],
  ['Tarjeta en producción', 0.3],
  ['En camino', 0.6],
  ['Entregada', 1],
];
const CARRIER = 'https://correo.lumonet.example/seguimiento';

type Delivery = { requestedOn?: string; isMissed?: boolean };

/** Returns the steps of a card's delivery, done or still to come. */
export function deliveryOf({ requestedOn, isMissed = false }: Delivery, today: string): Step[] {
  if (!requestedOn) return [];
  const reached = (share: number) => addDays(requestedOn, Math.round(share * DAYS_ON_ITS_WAY));
  return STEPS.map(([title, share]): Step => {
    const day = reached(share);
    const isDone = day <= today;
    const step: Step = {
      status: isDone ? 'OK' : 'ABSENT',
      title,
      dateText: isDone ? writtenDate(day) : '',
      subtitle: [],
    };
    if (title === 'En camino' && isDone) return { ...step, subSteps: travelOf(day, today, isMissed) };
    if (title === 'Entregada' && isDone && isMissed)
      return {
        ...step,
        status: 'FAIL',
        title: 'No pudimos entregarla',
        subtitle: [{ type: 'TEXT', text: 'Volvemos a pasar en 48 h' }],
      };
    return step;
  });
}

/** Returns the carrier's part of the delivery, which begins on the day `since`. */
function travelOf(since: string, today: string, isMissed: boolean): Step[] {
  const visited = addDays(since, 1);
  const wasVisited = visited <= today;
  return [
    {
      status: 'OK',
      title: 'La retiró el correo',
      dateText: writtenDate(since),
      subtitle: [
        { type: 'TEXT', text: 'Correo del Sur' },
        { type: 'LINK', text: 'Ver envío', link: CARRIER },
      ],
    },
    {
      status: wasVisited ? 'OK' : 'ABSENT',
      title: 'Llegó a tu ciudad',
      dateText: writtenDate(visited),
      subtitle: [{ type: 'TEXT', text: 'Sucursal Centro' }],
      ...(isMissed && {
        linkedSteps: [
          {
            status: 'FAIL' as const,
            title: 'Visita a tu domicilio',
            dateText: writtenDate(visited),
            subtitle: [{ type: 'TEXT' as const, text: 'No había nadie' }],
          },
        ],
      }),
    },
  ];
}
