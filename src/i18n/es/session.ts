export const session = {
  biometricLogin: {
    loginFaceIDButton: 'Usar Face ID',
    loginTouchIDButton: 'Usar huella',
    unlockWithFaceID: 'Desbloqueo con Face ID',
    unlockWithTouchID: 'Desbloqueo con huella',
  },
  errorLoggingIn: {
    subtitle: 'Hubo un problema de nuestro lado.\nIntentá de nuevo en unos minutos.',
    title: 'No pudimos iniciar tu sesión',
  },
  errorManyTries: {
    subtitle: 'Se realizaron demasiados intentos, probá nuevamente en\n unos minutos.',
    title: 'Error al iniciar sesión',
  },
  errorReported: {
    subtitle:
      'Detectamos que el problema continúa y lo reportamos para que nuestro equipo lo solucione.\n\nGracias por tu paciencia.',
    title: '¡Reportamos el error!',
  },
  forgot: {
    confirmPass: 'Confirmar contraseña',
    dni: 'DNI',
    msgNotEquals: 'Las contraseñas no coinciden',
    newPass: 'Nueva contraseña',
    passSubtitle: 'Ingresá tu usuario y DNI para recibir un email con los pasos a seguir',
    passTitle: 'Recuperá tu contraseña',
    resetPassTitle: 'Cambiar contraseña',
    security: 'Seguridad de tu cuenta',
    selectorScreen: {
      myPasswordOption: 'Mi contraseña',
      myUserOption: 'Mi usuario',
      screenTitle: 'Olvidé mi usuario y/o contraseña',
      title: '¿Qué necesitás recuperar?',
    },
    send: 'Enviar',
    subtitle: 'Revisá el email que te enviamos a',
    unsure: {
      logIn: 'Probá ingresar con la nueva. Si no funciona, iniciá el proceso nuevamente.',
      title: 'No sabemos si tu contraseña cambió',
      tryAgain: 'Se cortó la comunicación con el banco. Volvé a intentar o probá ingresar con la nueva.',
    },
    user: 'Usuario',
    userSubtitle: 'Ingresá tu DNI y recibirás un email con tu usuario',
    userTitle: 'Recuperá tu usuario',
  },
  login: {
    doneMessage: 'Se realizó el cambio de contraseña correctamente',
    errors: {
      biometryLost: {
        subtitle:
          'Este teléfono ya no reconoce tu huella o tu cara. Podés volver a activarlas desde Seguridad.',
        title: 'Ingresá con tu contraseña',
      },
      disabledAccount: {
        subtitle: 'Comunicate con nosotros y lo activamos en 5 minutos.',
        title: 'Por seguridad, bloqueamos el acceso',
      },
      generic: 'Ocurrió un error, volvé a intentar en unos minutos',
      loginAttemptsFailed: {
        buttonText: 'Recuperar contraseña',
        subtitle:
          'Por cuestiones de seguridad necesitamos que actualices tu contraseña para volver a ingresar.',
        title: 'Llegaste al máximo de intentos',
      },
      obInRevision: {
        subtitle: 'Ni bien validemos tus datos vas a poder ingresar a tu cuenta.',
        title: 'Estamos verificando tus datos',
      },
      passwordDeprecated: {
        buttonText: 'Cambiar contraseña',
        subtitle: 'Tu clave anterior caducó, elegí una\nnueva para poder ingresar a la App.',
        title: 'Es hora de actualizar tu contraseña',
      },
      wrongDNI: 'DNI incorrecto',
      wrongUsernameOrPassword: {
        subtitle: 'Los datos ingresados no son válidos',
        title: 'Usuario y contraseña incorrectos',
      },
    },
    logIn: 'Iniciar Sesión',
    pass: 'Contraseña',
    rememberUser: 'Recordar usuario',
    resetUserOrPass: 'Olvidé mi usuario y/o contraseña',
    tabTitle: 'Ya soy usuario',
    user: 'Usuario',
    welcomeBackDescription: 'Sigamos creando tu cuenta',
    welcomeBackTitle: '¡Qué bueno que volviste!',
  },
  networkErrorModal: {
    goToSettings: 'Ir a "Ajustes"',
    subtitle: 'Parece que no tenés internet.\nRevisá tu Wi-Fi o datos móviles,\n y volvé a intentar.',
    title: 'Revisá tu conexión',
  },
  preOB: {
    step7: {
      objectives: {
        subtitle1: 'Tarjeta de Débito, CBU, pago con QR, pago de servicios, recargas, cuenta en dólares',
        subtitle2: 'Dólar MEP, Plazo fijo, Dólar Solidario, Fondos Comunes de Inversión',
        subtitle3: 'Tarjeta de Crédito, cuotas sin interés, promociones en nafta y supermercados',
        subtitle4: 'Prestamos personales a tu medida',
        title1: 'Caja de ahorros',
        title2: 'Inversiones',
        title3: 'Compras con crédito',
        title4: 'Préstamos',
      },
      screenTitle: 'Queremos conocerte',
      subtitle: 'Tenemos mucho para ofrecerte y nos encantaría saber qué te atrae más',
      title: '¿Qué te trajo a Lumo?',
    },
    stepEmail: {
      resumeOBModal: {
        initNewOB: 'Empezar\nde nuevo',
        resume: 'Continuar',
        subtitle: '¿Seguimos?',
        title: 'Detectamos que empezaste\nla apertura de tu cuenta,\npero no lograste terminarla.',
      },
      sendEMail: 'Enviar',
      subtitle: 'Vamos a enviarte un e-mail para crear tu cuenta',
      tabTitle: 'Crear cuenta',
      title: 'Ingresá tu e-mail',
    },
    stepOpenEmail: {
      legend: 'Revisá tu casilla de Spam o de “Correo no deseado”',
      msgBtn: 'No me llegó ningún email',
      openMail: 'Abrir correo',
      subtitle: 'Recibirás un email con la información \nde tu usuario en ',
      subtitlePassword: 'Recibirás un email con la información \npara reestablecer tu contraseña en ',
      title: 'Revisá tu e-mail',
    },
  },
  updateVersion: {
    cancel: 'Cancelar',
    title: 'Actualización',
    update: 'Actualizar',
  },
} as const;
