import { calendarDay } from './calendarDay';
import { capitalizeWords } from './texts';

/** Formats "2024-03-09" as "09 de Marzo 2024". */
export function formatDateTicket(text: string | null | undefined): string {
  const day = calendarDay(text ?? '');
  return day.isValid() ? `${day.format('DD')} de ${capitalizeWords(day.format('MMMM YYYY'))}` : '';
}
