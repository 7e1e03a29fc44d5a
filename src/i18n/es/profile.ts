/**
 * Holds the Spanish texts of the profile area: personal data, legal documents, trusted phone,
 * notifications, help and closing the account. Keys nest by screen or dialog, and the depth isn't
 * even: `legals.loans` is a text, but `legals.depositGuarantee` is a group whose text is in
 * `title`, so flattening or wrapping an entry changes the path its readers need. No text here has
 * a `%{}` placeholder, so each can be shown as it stands, with `\n` marking a line break. The
 * account texts speak of a request in process with an email to confirm it, not of an account
 * already closed. `as const` gives the keys and literals readonly types, so a renamed key shows up
 * as a type error where it is read directly.
 */
export const profile = {
  dia: {
    status: {
      button: {
        label: 'Enviar documentación',
      },
      serviceError: {
        body: 'En este momento no podemos obtener el estado del análisis de tu documentación.',
        title: 'Lumer, ingresá nuevamente más tarde',
      },
    },
  },
  modalDeleteAccount: {
    onSuccess: {
      subtitle: 'Recibirás un email con la confirmación de baja.',
      title: 'Tu solicitud está en proceso.',
    },
    title: '¿Estás seguro que querés solicitar la baja de tu cuenta?',
  },
  moreInformation: {
    closeSession: {
      confirm: 'Confirmás cerrar la sesión?',
    },
    contactUs: 'Contactanos',
    enterCode: 'Ingresá el código de seguridad que recibiste por e-mail',
    enterEmailCodeTitle: 'Te enviamos el código por e-mail',
    info: 'Si necesitás actualizar tus datos, podés contactarte con nosotros vía chat.',
    invalidCode: 'El código es incorrecto',
    legal: 'Legales',
    legals: {
      BCRAData: 'Normas BCRA',
      FCI: 'Fondo común de inversión',
      FCI_TEMPLATE: 'Términos y condiciones',
      FCI_TEMPLATE_CORVEL: 'Reglamento de gestión tipo cláusulas particulares',
      account: 'Cajas de ahorro',
      creditCard: 'Tarjetas de crédito',
      depositAndInvestmentsTerm: 'Depósitos e Inversiones a Plazo',
      depositGuarantee: {
        title: 'Garantía de los depósitos',
      },
      depositSavingAndSpecials: 'Depósitos de Ahorro y Especiales',
      headerTitle: 'Lumo Compañía Financiera S.A.',
      investmentAccount: 'Cuenta inversión',
      loans: 'Préstamos',
      referral: 'Programa de referidos',
      renaperTitle: 'Consentimiento informado',
      td: 'Tarjeta de Débito',
      title: 'Legales',
    },
    markSecurePhone: 'Marcar como teléfono seguro',
    notifications: 'Notificaciones',
    personalData: {
      email: 'Correo',
      myData: 'Mis datos',
      phone: 'Teléfono',
      title: 'Datos Personales',
      user: 'Usuario',
    },
    receipts: 'Comprobantes',
    securePhone: 'Autenticación',
    securePhoneLabel: 'Teléfono seguro',
    securePhoneScreen: {
      secureError: 'No se pudo validar el código\npara marcar tu teléfono\ncomo seguro',
      secureTitle: 'Dispositivo seguro',
      unsecureError: 'No se pudo marcar tu\nteléfono como no seguro',
      unsecurePhoneTitle: 'Cambiar a teléfono no seguro',
    },
    securePhoneSwitch: {
      content: 'No volveremos a pedirte código de seguridad en futuras operaciones',
      label: 'Marcar mi teléfono como seguro',
    },
    security: 'Seguridad',
    sendAgainAction: 'Enviar otro',
    sendAgainLabel: 'No recibí ningún código.',
    sendCode: 'Enviar código',
    warning: {
      firstText: 'Nunca compartas tus datos personales, claves y contraseñas.',
      secondText: 'Evitá usar fechas y/o palabras que resulten fáciles de adivinar.',
      thirdText: 'Desde Lumo nunca vamos a pedirte tu usuario o contraseña para ningún tipo de gestión.',
    },
  },
  needHelp: {
    blog: 'Blog \n de Lumo',
    chat: 'Chateá \n con nosotros',
    phones: 'Teléfonos \n útiles',
    questions: 'Preguntas \n frecuentes',
    regret: 'Botón de arrepentimiento',
    title: '¿Necesitas ayuda?',
  },
  notificationsList: {
    deleteNotification: 'Eliminar',
    emptyNotifications: 'No tenes notificaciones por leer',
  },
  regret: {
    continue: 'Continuar',
    subtitle: '¿Te arrepentiste de hacer algo?',
    title: 'Arrepentimiento',
  },
} as const;
