import type { InboxMessage } from '../doors.ts';

/** What the notifications show on the first day. Links lead into the app. */
export const firstMessages = (now: Date): InboxMessage[] => [
  {
    id: 'fixed-terms',
    title: 'Hacé rendir tu plata',
    message: 'Armá un plazo fijo desde $1.000 y mirá cuánto ganás antes de confirmar.',
    link: 'https://www.lumonet.example/plazo-fijo',
    isRead: false,
    date: now.toISOString(),
  },
  {
    id: 'welcome',
    title: '¡Te damos la bienvenida!',
    message: 'Acá vas a encontrar las novedades de tu cuenta.',
    isRead: true,
    date: new Date(now.getTime() - 86_400_000).toISOString(),
  },
];
