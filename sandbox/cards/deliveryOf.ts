import type { CreditCardTrackingStep } from '../../src/services/CreditCardsService.types.ts';
import { addDays, writtenDate } from '../frame/calendar.ts';

type Step = CreditCardTrackingStep;

/** A new card is made and sent in this many days. */
export const DAYS_ON_ITS_WAY = 3;

/** The steps, and after what share of the way each is done. */
const STEPS: [title: string, share: number][] = [
  ['Pedido recibido', 0],
  ['Tarjeta en producción', 0.3],
  ['En camino', 0.6],
  ['Entregada', 1],
];
const CARRIER = 'https://correo.lumonet.example/seguimiento';

type Delivery = { requestedOn?: string; isMissed?: boolean };

/** How far a card has come since it was asked for. */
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

/** What the carrier reports of a card that is on its way since a day. */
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
