export const funds = {
  fci: {
    aboutFund: 'Sobre el fondo',
    accountBalance: 'Saldo en cuenta',
    accreditation: 'Acreditación',
    adventurous: 'Aventurero',
    amountDepositedIsGreater: 'El monto ingresado es mayor al dinero en el fondo.',
    amountWithdrawn: 'Monto retirado',
    cautious: 'Cauteloso',
    close: 'Cierre',
    composition: 'Composición',
    cuotaparteMustBeMoreThanZero: 'La cantidad de cuotapartes debe ser mayor a cero',
    depositoryCompany: 'Sociedad depositaria',
    depositoryCompanyFees: 'Honorarios sociedad depositaria',
    details: 'Detalles',
    doneScreens: {
      subsciption: {
        footerTitle: 'Invertiste',
        subtitle: '¡Tu orden fue aceptada!',
        title: 'Fondos de inversión',
      },
      withdraw: {
        footerTitle: 'Retiraste',
        subtitle: '¡Listo!',
        title: 'Fondos de inversión',
      },
    },
    errorDownloadingReceipt: 'No se ha podido descargar el comprobante',
    estimatedPrice: 'Cotización estimada',
    estimatedShares: 'Cuotapartes estimadas',
    evolution: 'Evolución',
    explorer: 'Explorador',
    footerConfirmInvestFci:
      'La cantidad de Cuotapartes definitivas surgirán del valor de la Cuotaparte al cierre, momento en que se hace efectiva la Suscripción.',
    footerConfirmWithdrawFci:
      'La cantidad de Cuotapartes definitivas surgirán del valor de la Cuotaparte al cierre, momento en que se hace efectivo el rescate.',
    frecuencyGeneral: {
      DAY: 'Diario',
      MONTH: 'Mensual',
    },
    frequentQuestions: 'Preguntas frecuentes',
    fund: 'Fondo',
    funds: 'Fondos',
    generatedInterest: 'Intereses generados',
    goDeep: 'Ir al fondo',
    historialMovements: 'Historial de movimientos',
    historicalPerformance: 'Rendimiento histórico',
    history: 'Historial',
    howMuchMoneyYouWithdraw: '¿Cuánto dinero querés retirar?',
    howToInvest: 'Cómo invertir',
    immediate: 'Inmediata',
    immediateAccreditation: 'Acreditación inmediata',
    importIsHigherThanPermitted: 'El importe es superior al permitido',
    inProcess: 'En proceso',
    inTheLast24Hours: '%{amount} en las últimas 24 h',
    infoInvestmentInProgress: 'Al finalizar la operación, los montos serán actualizados',
    invest: 'Invertir',
    investedAmount: 'Monto invertido',
    investedInAFund: 'Invertiste en un fondo',
    investmentFunds: 'Fondos de inversión',
    investmentInProgress: 'Inversión en proceso',
    managementCompanyFees: 'Honorarios sociedad gerente',
    managingCompany: 'Sociedad gerente',
    last24Hours: 'Ultimas 24hs',
    maximumAvailableForWithdrawal: 'El máximo disponible para retiro es el %{percentage}% de tu inversión.',
    minimumInvestmentAmount: 'El monto mínimo de inversión es de %{value}',
    minimumWithdrawAmount: 'El monto mínimo de retiro es de %{value}',
    modalHowCalculatePerformance: {
      backButton: 'Volver',
      /** The part between the slashes is shown in bold. */
      body: '/El % se estima a partir de como rindió el fondo durante los últimos 5 días hábiles./ Tené en cuenta que esta tasa puede subir o bajar dependiendo de distintos factores que generan variaciones en el valor del fondo, por lo que no hay garantías de que obtengas los mismos rendimientos en el futuro.',
      title: '¿Cómo se calcula el rendimiento?',
    },
    modalMsg: {
      bloquedAccount: {
        subtitle: 'Contactanos para que podamos revisar tu caso.',
        title: 'Tu cuenta está bloqueada',
      },
      cuotaparteModal: {
        subtitle:
          'Es cada una de las partes iguales en las que se divide un fondo. Cuando invertís comprás cuotapartes, y su valor cambia todos los días según cómo rinden las inversiones del fondo.',
        title: '¿Qué es una cuotaparte?',
      },
      depositoryCompanyFees: {
        subtitle:
          'Es la comisión cobrada por la custodia del fondo y ya está incluida en el valor de la cuotaparte.',
        title: 'Honorarios Sociedad Depositaria',
      },
      faqEvolution: {
        subtitle:
          'Hace referencia a como varia el valor de la cuotaparte del fondo en un daterminado lapso de tiempo. Tené en cuenta que el rendimiento del fondo común de inversión no está garantizado y el porcentaje de rentabilidad puede variar diariamente en relación a los resultados.',
        title: '¿Qué es el rendimiento histórico?',
      },
      flowStatus: {
        subtitle: 'Pronto podrás volver a ingresar y operar con tus fondos.',
        title: '¡Estamos mejorando la experiencia!',
      },
      fundOutOfDate: {
        subtitle: 'El horario operativo de este fondo es de lunes a viernes de %{hourSince} a %{hourUntil}h.',
        title: 'Fuera de horario',
      },
      investmentWarning: {
        subtitle:
          'El fondo que seleccionaste tiene un riesgo mayor al de tu perfil.\n¿Querés continuar con la inversión?',
        title: '¡Atención!',
      },
      managementCompanyFees: {
        subtitle:
          'Es la comisión cobrada por administrar el fondo y ya está incluida en el valor de la cuotaparte.',
        title: 'Honorarios Sociedad Gerente',
      },
      moreInformationInvestment: {
        subtitle: 'Estamos trabajando para mostrarte información más completa de tus inversiones.',
        title: '¡Estamos mejorando la experiencia!',
      },
      operationError: {
        subtitle: 'En este momento no podés continuar con la operatoria. Volvé a intentarlo en unos minutos.',
        title: 'Ocurrió un error',
      },
      outOfDateWithdraw: {
        subtitle:
          'El fondo opera de %{hourSince} a %{hourUntil}. Dentro de este horario, podés retirar el total de tu inversión, por fuera solo hasta el %{percentage}%.',
        title: 'Fuera de horario',
      },
      unableToRescued: {
        subtitle: 'En este momento no se pueden realizar retiros.',
        title: '¡Estamos mejorando la experiencia!',
      },
      unableToSubscribe: {
        subtitle: 'En este momento no se pueden realizar suscripciones al fondo.',
        title: '¡Estamos mejorando la experiencia!',
      },
    },
    monMin: 'Monto mínimo',
    moneyInFunds: 'Dinero en fondos',
    moneyInTheBottom: 'Dinero en el fondo',
    monthlyPerformance: 'Rendimiento mensual',
    moreInformationAboutInvestment: '¿Te gustaría ver más información sobre tu inversión?',
    myFunds: 'Mis fondos',
    objective: 'Objetivo',
    objectiveText:
      'El objetivo del fondo es buscar un rendimiento diario invirtiendo principalmente, en activos de elevada liquidez y minimo riesgo. Ideal para personas que deseen obtener un rendimiento y al mismo tiempo poder tener liquidez inmediata.',
    opening: 'Apertura',
    patrimony: 'Patrimonio',
    performance: 'Rendimiento',
    receipts: 'Comprobantes',
    resume: 'Resumen',
    risk: 'Riesgo',
    searchInvestedFund: 'Invertir/buscar fondos',
    seeSummary: 'Ver resumen',
    seuo: 'S.E.U.O.',
    showAll: 'Ver todo',
    spoken: {
      info: 'Más información: %{about}',
      part: 'Parte que querés retirar',
      terms: 'Acepto los términos y el reglamento',
    },
    startInvesting: 'Empezar a invertir',
    startHint: 'Tocá acá para empezar a invertir.',
    stimatedPerformance: 'Rendimiento estimado',
    storiesFaqs: {
      pageOne: {
        title1: '¿Qué es un fondo común de inversión?',
        subtitle1:
          'Es el dinero que muchas personas ponen en común para invertirlo juntas. Lo administra un equipo de especialistas, que compra y vende por todos.',
        title2: '¿Qué ventajas tiene?',
        subtitle2:
          'Podés empezar con poco, tu dinero se reparte entre distintas inversiones y lo retirás cuando lo necesitás, sin esperar un vencimiento.',
        title3: '¿Cómo elijo un fondo?',
        subtitle3:
          'Fijate en su riesgo: hay fondos para perfiles cautelosos, exploradores y aventureros. Elegí uno que vaya con tu perfil de inversor y con el tiempo que quieras dejar tu dinero invertido.',
      },
      pageTwo: {
        title1: '¿En qué invierte un fondo?',
        subtitle1:
          'Cada fondo tiene su propia combinación: cuentas remuneradas, plazos fijos, bonos, letras o acciones. La ves en su página, en «Composición».',
        title2: '¿De qué depende su patrimonio?',
        subtitle2:
          'Del dinero que entra y sale del fondo y de lo que valen sus inversiones cada día. Si suben, también sube el valor de tu parte; si bajan, baja.',
        title3: '¿Puedo invertir en un fondo con más riesgo que mi perfil?',
        subtitle3:
          'Sí. Te vamos a avisar antes de seguir, para que lo decidas sabiendo que el valor de tu inversión puede variar más.',
      },
      pageThree: {
        title1: '¿Qué es una cuotaparte?',
        subtitle1:
          'Es cada una de las partes iguales en las que se divide un fondo. Al invertir comprás cuotapartes al valor del día.',
        title2: '¿Qué hace la sociedad gerente?',
        subtitle2: 'Decide en qué se invierte el dinero del fondo, según su reglamento de gestión.',
        title3: '¿Qué hace la sociedad depositaria?',
        subtitle3: 'Guarda el dinero y los títulos del fondo, y controla que se cumpla el reglamento.',
        title4: '¿Cómo invierto?',
        subtitle4:
          'Elegí un fondo, tocá «Invertir» e ingresá el monto. El dinero sale de tu caja de ahorro y en pocas horas ves tu inversión en «Mis fondos».',
      },
      pageFour: {
        title1: '¿Qué veo en la página de un fondo?',
        subtitle1:
          'Su riesgo, sus rendimientos, el horario, el monto mínimo y en qué invierte. En «Ver detalles» están los honorarios y el patrimonio.',
        title2: '¿En qué horario puedo operar?',
        subtitle2:
          'De lunes a viernes, en el horario de cada fondo. Fuera de ese horario podés retirar hasta el 80% de tu inversión.',
        title3: '¿Dónde veo mis rendimientos?',
        subtitle3:
          'Tocá el monto total invertido, o entrá a uno de tus fondos: vas a ver cuánto ganaste y cómo evolucionó por día y por mes.',
      },
      pageFive: {
        title1: '¿Cómo se calculan los rendimientos?',
        subtitle1:
          'Se comparan los valores que tuvo la cuotaparte en distintos días. Los rendimientos pasados no aseguran los futuros.',
        title2: '¿Cómo retiro mi dinero?',
        subtitle2:
          'Entrá a tu fondo desde «Mis fondos», tocá «Retirar» y elegí cuánto. El dinero se acredita en tu caja de ahorro en el momento.',
      },
    },
    storiesHowToInvest: {
      pageOne: {
        title: 'Cómo invertir en el fondo',
        subtitle1: 'En «Invertir» están todos los fondos disponibles.',
        subtitle2: 'Cada uno te muestra su riesgo y cuánto rindió en el último año:',
        subtitle3: 'Para empezar:',
        subtitle4: 'Tocá el fondo que te interese y mirá sus datos.',
        subtitle5: 'Tocá «Invertir» e ingresá el monto.',
        subtitle6: 'Revisá el resumen, aceptá las condiciones y confirmá.',
      },
      pageTwo: {
        title: 'Cómo ver los rendimientos',
        subtitle1: 'Al entrar ves cuánto tenés invertido y cuánto cambió en las últimas 24 horas.',
        subtitle2: 'Tocá el monto para ver cómo evolucionó:',
        subtitle3: 'Una inversión nueva aparece «En proceso» hasta que termina la operación.',
      },
      pageThree: {
        title: 'Cómo retirar dinero del fondo',
        subtitle1: 'Podés retirar una parte o el total de tu inversión.',
        subtitle2: 'El dinero se acredita en tu caja de ahorro en el momento.',
        subtitle3: 'Entrá a tu fondo desde «Mis fondos».',
        subtitle4: 'Tocá «Retirar».',
        subtitle5: 'Escribí el monto o deslizá la barra hasta la parte que quieras retirar:',
        subtitle6: 'Fuera del horario del fondo podés retirar hasta el 80%.',
      },
    },
    subscription: 'Suscripción',
    title: 'Fondo Común de Inversión',
    titleAmountToInvest: 'Ingresá el monto a invertir',
    titles: 'Fondo Común de Inversiones',
    totalAmountInvested: 'Monto total invertido',
    tyc: {
      partFive: 'de este fondo.',
      partFour: 'reglamento de gestión',
      partOne: 'Acepto los',
      partThree: 'generales y el',
      partTwo: 'términos y condiciones',
    },
    useAllMoney: 'Usar todo el dinero en cuenta',
    viewDetails: 'Ver detalles',
    warningConfirmTransaction: 'La actualización de tu operatoria puede demorar hasta 3 h.',
    warningConfirmTransaction247:
      'Recibirás tu dinero inmediatamente. La operación y la cotización de la cuotaparte se actualizarán el próximo día hábil del mercado.',
    weHaveProccesYourInvestmentOrden:
      'Estamos procesando tu orden. En las próximas 3 h verás los datos de tu inversión.',
    weHaveProccesYourWithdrawalOrden:
      'Estamos procesando tu orden. En las próximas 3 h verás los datos de tu retiro.',
    withdraw: 'Retirar',
    withdrawAll: 'Retirar todo',
    withdrawal: 'Retiro',
    withdrawalInProcess: 'Retiro en proceso',
    withdrewFromAFund: 'Retiraste de un fondo',
    withoutFundsMsg: {
      subtitle: 'En este momento la información no está disponible. Volvé a ingresar en unos minutos.',
      title: 'No podemos mostrar los fondos',
    },
    yields: 'Rendimientos',
    youAreGoingToInvest: 'Vas a invertir',
    youWillWithdraw: 'Retirás',
    youWithdrew: 'Retiraste',
  },
} as const;
