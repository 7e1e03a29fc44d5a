export const promotions = {
  csat: {
    howWereYouExperience: '¿Cómo fue tu experiencia?',
    thanksForYouOpinion: '¡Gracias por compartirnos tu opinión!',
    thinkAboutExperience: '¿Qué te pareció la experiencia?',
  },
  entUnoBanner: {
    bodyDefault: 'Conocé cómo asegurar tu lugar\nen el show.',
    bodyPaid: 'Ya pagaste tus entradas',
    title: 'Tus entradas de',
  },
  entUnoDetailsEvent: {
    buttonLabel: 'Pagar en EntradaUno',
    header: 'Tu entrada',
    linkDueDate: 'Link de pago disponible hasta el',
    outOfApp: {
      buttonGo: 'Ir a EntradaUno',
      credit: 'Tarjeta crédito',
      debit: 'Tarjeta débito',
      subtitle:
        'Vas a pagar tu entrada en la página de EntradaUno, con la tarjeta que elijas. Cuando termines, volvé a la app.',
      title: 'Estás por salir de lumo',
    },
    subtitle: 'Con Lumo tenés una alternativa de pago para asegurar tu entrada.',
    title: '¡No te quedes sin ir!',
    yourTicket: 'Tus entradas',
  },
  marketplaceScreen: {
    bankProducts: 'Productos financieros',
    cellPhone: 'Celular',
    subtitle: 'Conocé qué otros productos podés\nsumar a tu cuenta.',
  },
  penalties: {
    buttonGoBack: 'Volver a lumo',
    failScreens: {
      fail0: {
        contentOne: 'Le adivinó la intención a tu remate.',
        contentTwo: 'Seguí usando lumo para tener otra chance de patear y ganar.',
        title: '¡Casi! El arquero atajó de nuevo',
      },
      fail1: {
        contentOne: 'Voló y se quedó con la pelota.',
        contentTwo: 'Con tu próxima operación en lumo podés volver a intentarlo.',
        title: '¡No pudiste vencer al arquero!',
      },
      fail2: {
        contentOne: 'Estuviste a centímetros del gol.',
        contentTwo: 'Hacé otra operación en lumo y afiná la puntería.',
        title: 'Uuuh, ¡pegó en el palo!',
      },
    },
    goal: {
      spot: {
        0: 'Arriba a la izquierda',
        1: 'Arriba al medio',
        2: 'Arriba a la derecha',
        3: 'Abajo a la izquierda',
        4: 'Abajo al medio',
        5: 'Abajo a la derecha',
      },
      subtitle: 'Elegí a qué sector del arco vas a apuntar. ¡Suerte!',
      title: '¿A dónde vas a patear?',
    },
    modal: {
      buttonAccept: 'Quiero patear',
      buttonDenie: 'No me la banco',
      buttonInitTitle: 'Empezá a usar lumo',
      content:
        'Durante la Copa América vas a tener la chance de patear penales por cada transacción que hagas en lumo. ¡Podés ganar increíbles premios!',
      contentAttempt: '¿Te animás? Si acertás, podés ganar increíbles premios.',
      title: '¡Pateá un penal en lumo!',
    },
    successScreens: {
      contentOne: 'Ganaste $1.500 que vas a recibir en tu \ncuenta en las próximas 48hs hábiles.',
      contentTwo: 'Seguí operando en lumo para patear más penales.',
      title: '¡Lo lograste! Metiste el penal',
    },
  },
  promotionDays: {
    every: 'Todos los días',
    /** The weekdays, starting with Monday. */
    names: ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábados', 'Domingos'],
  },
  referrals: {
    error: 'Ocurrió un error',
    invalid: 'Código incorrecto',
    invitationCode: 'Código de invitación',
    invite: 'Invitá a tus amigos',
    labelInput: '¿Tenés algún código?',
  },
  siglo21: {
    back: 'Volver',
    button: 'Pedila',
    subtitle: 'Ofrecemos una alternativa de pago para que puedas pagar esa carrera que tanto querés.',
    subtitle2: 'Pagá las cuotas de tu carrera en Siglo 21 y financialas sin interés.',
    subtitle3: 'Te damos un límite acorde a lo que necesitás para estudiar.',
    title: '¡Lumo y Siglo 21 se unen para darte una tarjeta!',
    title2: '6 cuotas sin interés',
    title3: 'Límite a medida',
  },
} as const;
