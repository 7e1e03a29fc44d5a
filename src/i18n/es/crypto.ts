export const crypto = {
  crypto: {
    header: 'Cripto',
    limitsModal: {
      capabilities: '* Hasta 10 transacciones diarias',
    },
    errors: {
      CRYPTO_TIME_EXCEEDED: {
        title: 'Tiempo excedido',
        subtitle:
          'La cotización se actualiza cada 30 segundos. Intentá de nuevo y confirmá la operación antes de que termine el tiempo.',
      },
      CRYPTO_DEBIT_ERROR: {
        title: 'Falla en el débito',
        subtitle: 'Hubo un error al debitar el dinero de tu cuenta. Estamos trabajando para solucionarlo.',
      },
      CRYPTO_ACCREDIT_ERROR: {
        title: 'Falla en la acreditación',
        subtitle: 'Hubo un error al acreditar el dinero de tu cuenta. Estamos trabajando para solucionarlo.',
      },
      CRYPTO_PURCHASE_ERROR: {
        title: 'Algo salió mal',
        subtitle: 'Ocurrió un problema durante la compra. Volvé a intentar más tarde.',
      },
      CRYPTO_SALE_ERROR: {
        title: 'Algo salió mal',
        subtitle: 'Ocurrió un problema durante la venta. Volvé a intentar más tarde.',
      },
      CRYPTO_SERVICE_UNAVAILABLE_ERROR: {
        title: 'Algo salió mal',
        subtitle: 'El servicio no está disponible en este momento. Volvé a intentarlo más tarde.',
      },
      flowStatus: {
        title: '¡Atención Lumer!',
        subtitle: 'Por el momento no vas a poder realizar esta operación. Volvé a intentar más tarde.',
      },
      notEnabledToOperate: {
        title: '¡Atención Lumer!',
        subtitle: 'No estás habilitado para operar por política de Seguridad de Lumo o del Banco Central.',
      },
    },
    guides: {
      COMO_COMPRAR: '¿Cómo comprar?',
      COMO_VENDER: '¿Cómo vender?',
    },
  },
} as const;
