export const crypto = {
  crypto: {
    header: 'Cripto',
    limitsModal: {
      title: 'Límites de operaciones en criptomoneda',
      capabilities: [
        '* Hasta 10 transacciones diarias',
        '* Hasta ARS 500.000 por día',
        '* Hasta ARS 800.000 por mes',
        '* Hasta ARS 1.000.000 por año',
      ],
    },
    home: {
      accountBalance: 'Saldo en cuenta: ARS %{amount}',
      cryptoBalance: 'Mi saldo en Cripto',
      estimatedHolding: 'Tenencia estimada: ',
      buyFrom: '¡Podés comprar cripto desde ARS %{amount}!',
      available: 'Disponible',
      exploreMore: 'Explorá más Cripto',
      start: 'Empezá a invertir en Cripto!',
      learn: 'Aprendé sobre Cripto',
      readingTime: '%{readingTime} min de lectura',
    },
    partner: {
      poweredBy: 'Powered by',
      legal:
        'La prestación del servicio de compra, venta, administración de la billetera virtual, cotización y custodia de la tenencia de criptoactivos: es provista exclusivamente por Ripio (MOONBIRD S.R.L)',
    },
    coin: {
      balance: 'Mi saldo en %{title}',
      buy: 'Comprar',
      sell: 'Vender',
      price: 'Cotización en pesos',
      period: 'Período del gráfico',
      chartError: 'Algo salió mal al cargar el gráfico',
      tryLater: 'Volvé a intentar más tarde',
      lastMovements: 'Últimos movimientos',
      noMovements: 'Todavía no tenés movimientos',
      seeAll: 'Ver todo',
      disclaimer:
        'Los valores que se muestran están basados en valores de cambio del momento. Los precios varían en la compra o venta según cambios del mercado.',
    },
    calculator: {
      disclaimer: 'Tené en cuenta que la cotización de criptoactivos varia segundo a segundo.',
      minimumPurchase: 'El monto mínimo para comprar es ARS %{value}',
      minimumSale: 'El monto mínimo para vender es ARS %{value}',
      insufficientFunds: 'Saldo insuficiente',
      transaction: {
        DAILY: 'Superaste la cantidad de transacciones por día',
        MONTHLY: 'Superaste la cantidad de transacciones por mes',
        YEARLY: 'Superaste la cantidad de transacciones por año',
      },
      amount: {
        DAILY: 'Límite diario superado. Disponible ARS %{value}',
        MONTHLY: 'Límite mensual superado. Disponible ARS %{value}',
        YEARLY: 'Límite anual superado. Disponible ARS %{value}',
      },
    },
    cryptoId: {
      title: 'Creación de ID Cripto ',
      text: 'Vamos a asignarte un ID para que puedas operar Cripto desde Lumo. Este proceso solo se hace una vez',
    },
    terms: {
      header: 'Términos y Condiciones',
      intro:
        'Para poder realizar operaciones en Cripto debes ver y aceptar los siguientes terminos y condiciones:',
      accepted: 'Aceptado',
      rows: {
        RIPIO: 'Términos y condiciones de uso Ripio',
        LUMO: 'Términos y condiciones de Inversión Cripto en Lumo',
        RISK: 'Perfil de riesgo',
      },
      titles: {
        RIPIO: 'Términos y condiciones generales de uso del sitio',
        LUMO: 'Términos y Condiciones de Inversión Cripto en Lumo',
        RISK: 'PERFIL DE RIESGO',
      },
    },
    confirmation: {
      securedPrice: 'Precio asegurado por 30 segundos',
      date: 'Fecha',
      rate: 'Cotización de referencia',
      debit: 'Monto a debitar',
      credit: 'Monto estimado a acreditar',
      whyEstimated: '¿Por qué es un monto estimado?',
      estimated:
        'Los valores que se muestran están basados en valores de cambio del momento. Los precios varian en la compra o venta según cambios del mercado.',
    },
    done: {
      header: 'Criptomonedas',
      title: '¡Tu %{operationType} de Criptomoneda fue éxitosa!',
      bought: 'Compraste',
      sold: 'Vendiste',
      finish: 'Finalizar',
      again: 'Realizar otra operación',
    },
    videoReplay: 'Ver de nuevo',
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
