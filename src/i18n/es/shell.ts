export const shell = {
  networkInfo: {
    offline: 'Revisá tu conexión para seguir operando',
    online: 'Conexión reestablecida',
  },
  bottomModalError: {
    subtitle: 'Intentá de nuevo más tarde.',
    title: '¡Ocurrió un error!',
  },
  crash: {
    checkMovements: 'Si estabas haciendo una operación, revisá tus movimientos antes de repetirla.',
    forSafety: 'Por seguridad, volvé a ingresar.',
    goHome: 'Volver al inicio',
    logInAgain: 'Volver a ingresar',
  },
  customErrorScreen: {
    confirm: 'Aceptar',
    help: '¿Necesitas ayuda?',
  },
  documentViewer: {
    download: 'Descargar',
    noPreview: 'Tu navegador no puede mostrar este documento acá. Abrilo aparte o descargalo.',
    openOutside: 'Abrir',
  },
  doneScreen: {
    subtitle: 'La acción se realizó exitosamente.',
    title: '¡Listo!',
  },
  exitOption: {
    continue: 'Seguir en el proceso',
    title: '¿Abandonás el proceso actual?',
  },
  googlePlayServices: {
    error:
      'Lumonet no se ejecutará sin los servicios de Google Play, que no son compatibles con tu dispositivo.',
    title: 'Información',
  },
} as const;
