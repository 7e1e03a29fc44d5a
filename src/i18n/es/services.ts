export const services = {
  launchMailApp: {
    message: 'Seleccione su aplicación de e-mail',
    title: 'Abrir e-mail app',
  },
  requestCode: {
    0: 'Comprueba la conexión a la red',
    500: 'Error interno',
    400: 'Solicitud Incorrecta',
    401: 'Sus credenciales no pudieron ser validadas',
    403: 'Usuario no autorizado.\n\nVerifique usuario y contraseña',
    404: 'Destino inalcanzable',
    503: 'Servidor temporalmente no disponible',
    504: 'No se pudo conectar con el servidor, intentá nuevamente más tarde',
    default: 'Error no determinado',
  },
  errorServerComunication: {
    title: 'No pudimos iniciar sesión',
    subtitle: 'Hubo un error en la comunicación con el servidor,\n intentá nuevamente en unos minutos',
  },
  errorAbroad: {
    title: 'Error al iniciar sesión',
    subtitle: 'Si estás en el exterior y necesitás ayuda',
    textLink: 'comunícate con nosotros',
  },
  errorNetwork: {
    title: 'Error al iniciar sesión',
    subtitle: 'Intentá nuevamente desde otra red.',
  },
  errorRejectedDevice: {
    title: 'Error al iniciar sesión',
    subtitle: 'Detectamos que estás intentando iniciar sesión a\n través de un software o web no permitidos.',
  },
  errorTryLater: {
    title: 'No podemos iniciar tu sesión en este momento. Por favor\n intentá nuevamente en unos minutos.',
  },
  gender: {
    M: 'Masculino',
    F: 'Femenino',
  },
  pdf: {
    msgErrorPdf: 'No se pudo generar el comprobante, vuelva a intentarlo más tarde',
  },
  flowStatus: {
    disabled: 'No podés operar en este momento',
  },
  tooltip: {
    referralHelp:
      'La acreditación del dinero no afectará tu límite mensual de compra de moneda extranjera permitido por el BCRA',
  },
} as const;
