export const kit = {
  alertError: {
    subtitle: 'No se ha podido realizar\nla operación',
    title: 'No podés realizar esta operación',
  },
  errorCard: {
    subtitle: 'Por favor ingresá nuevamente más tarde.',
    title: 'Ocurrió un error',
  },
} as const;
