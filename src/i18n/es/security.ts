export const security = {
  conditionPass: {
    condition1: 'Entre 8 y 20 caracteres',
    condition2: 'Al menos una mayúscula y una minúscula',
    condition3: 'Al menos un número',
    condition4: 'No debe contener datos del usuario',
    title: 'Requisitos de la contraseña',
  },
  forgotPassword: {
    codeSent: 'Vamos a enviarte un código de \nverificación por SMS al +54 %{hiddenPhone}',
    communicate:
      'Queremos enviarte un código por SMS, pero el número que tenemos registrado no es válido.\nContactanos para solucionarlo.',
    contactUs: 'Contactar',
    emailNotSend: 'No me llegó ningún email',
    error: 'Hubo un error con el envio del e-mail',
    errorWithValidation: 'Hubo un error con la validación',
    notMyPhone: 'Este no es mi número',
    notYourNumber: '¿No es tu teléfono?',
    openEmail: 'Abrir email',
    openSubtitle: 'Lunes a viernes de 8 a 20 hs. \nSábados y domingos de 9 a 18 hs.',
    openTitle: 'Horario de atención:',
    requestCode: {
      INVALID_CREDENTIALS: 'Los datos ingresados son inválidos',
    },
    sendCode: 'Enviar código',
    thereIsAnError: 'Hay un error en tu número de teléfono',
    validatePhoneTitle: 'Necesitamos validar tu identidad',
    validated: 'Ya validamos tu identidad',
    whatsapp:
      'Escribinos por Whatsapp para cambiarlo. Nuestro equipo validará tu identidad con preguntas de seguridad.',
  },
  manualDisabledModal: {
    subtitle: 'Comunicate con nosotros para que podamos resolverlo.',
    title: 'Tu usuario se encuentra deshabilitado',
  },
  revisionModal: {
    subtitle: 'Cuando tu cuenta esté lista te vamos a avisar.\n¡Gracias por tu paciencia!',
    title: 'Estamos validando tus datos',
  },
  secondFactorModal: {
    exchangeError: {
      subtitle: 'Revisá haber ingresado correctamente el código enviado a tu e-mail.',
      title: 'Hubo un problema con el código.',
    },
    generateTokenSection: {
      subTitle: 'Enviaremos a tu e-mail un código de seguridad para poder continuar con esta operación',
      title: 'Nos preocupamos por tu seguridad',
    },
  },
  securePhoneModal: {
    errors: {
      phoneSecure: 'Error al marcar el teléfono como seguro',
    },
    makePhoneSecure: {
      message: 'Teléfono marcado como seguro',
    },
  },
} as const;
