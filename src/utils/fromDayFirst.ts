/**
 * Turns "31/12/2024" into "2024-12-31". The bank writes the dates of account statements and of wallet payments so. In all
 * others, `calendarDay` takes the first number for the month.
 */
export const fromDayFirst = (text = ''): string => text.replace(/^(\d{1,2})\/(\d{1,2})\/(\d{4})/, '$3-$2-$1');
