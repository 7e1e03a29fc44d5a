export const kit = {
  alertError: {
    subtitle: 'No se ha podido realizar\nla operación',
    title: 'No podés realizar esta operación',
  },
  calendar: {
    nextMonth: 'Mes siguiente',
    previousMonth: 'Mes anterior',
    /** The titles of the calendar's columns, by the number of the weekday. */
    weekdays: { 0: 'Do', 1: 'Lu', 2: 'Ma', 3: 'Mi', 4: 'Ju', 5: 'Vi', 6: 'Sa' },
  },
  errorCard: {
    subtitle: 'Por favor ingresá nuevamente más tarde.',
    title: 'Ocurrió un error',
  },
  /** Only for screen readers: labels of icons, and names of what symbols mean. */
  spoken: {
    amount: 'Importe',
    code: 'Código de %{length} dígitos',
    dollars: 'dólares',
    euros: 'euros',
    help: 'Ayuda',
    hidden: 'Oculto',
    hideText: 'Ocultar %{field}',
    loading: 'Cargando',
    menu: 'Más opciones',
    minus: 'menos %{amount}',
    move: 'Mover %{name}, %{place} de %{count}',
    moveDown: 'Bajar',
    moveUp: 'Subir',
    notIncluded: '%{name}, no incluido',
    pesos: 'pesos',
    showText: 'Mostrar %{field}',
    step: 'Paso %{step} de %{count}',
  },
} as const;
