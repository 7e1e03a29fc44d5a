/** What can be chosen for a document that wasn't read. */
export const GENDERS = [
  { title: 'Masculino', value: 'M' },
  { title: 'Femenino', value: 'F' },
  { title: 'Otro', value: 'O' },
] as const;
