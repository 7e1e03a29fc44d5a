import type { InboxMessage } from '../doors.ts';

/** Returns a new customer's notifications. Their links open pages of the app. */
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
    id: 'crypto',
    title: 'Tu primera cripto, desde $1.000',
    message: 'Tocá acá para ver las cotizaciones. Antes abrí «Más» en el inicio.',
    link: 'https://www.lumonet.example/cripto',
    isRead: false,
    date: now.toISOString(),
  },
  {
    id: 'account-papers',
    title: 'Los papeles de tu caja de ahorro',
    message: 'Leé las condiciones de tu cuenta cuando quieras.',
    link: 'https://www.lumonet.example/caja-de-ahorro/?ca=1',
    isRead: true,
    date: now.toISOString(),
  },
  {
    id: 'chat',
    title: '¿Tenés dudas?',
    message: 'Escribinos por el chat: te respondemos en minutos.',
    link: 'https://www.lumonet.example/intercom-chat',
    isRead: true,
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
