const NAMES = ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábados', 'Domingos'];

/** "1,3,5" in words; "1" is Monday. */
export function textForDays(days: string): string {
  const parts = days.split(',');
  if (parts.length === NAMES.length) return 'Todos los días';
  const names = parts.map((part) => NAMES[Number(part) - 1] ?? '');
  const last = names.pop() ?? '';
  return names.length > 0 ? `${names.join(' ')} y ${last}` : last;
}
