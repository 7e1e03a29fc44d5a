export const kit = {
  alertError: {
    subtitle: 'No se ha podido realizar\nla operación',
    title: 'No podés realizar esta operación',
  },
  calendar: {
    nextMonth: 'Mes siguiente',
    previousMonth: 'Mes anterior',
    /** Over its columns, by the number of the day. */
    weekdays: { 0: 'Do', 1: 'Lu', 2: 'Ma', 3: 'Mi', 4: 'Ju', 5: 'Vi', 6: 'Sa' },
  },
  errorCard: {
    subtitle: 'Por favor ingresá nuevamente más tarde.',
    title: 'Ocurrió un error',
  },
  /** Never drawn: what a screen reader says of a drawing or a mask. */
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
    move: 'Mover %{name}, %{place} de %{count}',
    moveDown: 'Bajar',
    moveUp: 'Subir',
    pesos: 'pesos',
    showText: 'Mostrar %{field}',
    step: 'Paso %{step} de %{count}',
  },
} as const;
