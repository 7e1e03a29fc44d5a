/*
 * Holds the Spanish texts for opening an account: identity photos, personal data, phone codes,
 * user name and password, and the outcome screens. It is plain data, built once when the module
 * loads, with no logic that picks a text. Most of it sits under `OB`, grouped by step or outcome,
 * while camera, face and phone texts are groups beside it. The two imported page addresses go into
 * the `link` of the FATCA and OCDE conditions, next to their wording, whereas the other two links
 * are written in place. `as const` keeps each key and literal readonly in the types, but doesn't
 * freeze the object at run time.
 */
import { FATCA_PAGE, OCDE_PAGE } from '@/constants/config';

/**
 * Some sentences are cut into pieces whose outer spaces are part of the text, so trimming them
 * would glue words together. The key order isn't the reading order: `termAndCondPartOne`, `Two`,
 * `Three`, `Four` give "…aceptando los términos y condiciones y el anexos de precios", and
 * `renaperInfo1` to `renaperInfo3` end in a space so that `renaper` can follow. Names inside `%{}`
 * must match the values supplied: `closeEyeAction` with `left` as `eye` reads "Cerrá el ojo
 * izquierdo". Limits such as 5 to 20 characters, 4 digits or 2 skips are fixed wording, so
 * changing a rule elsewhere doesn't change them here.
 */
export const onboarding = {
  OB: {
    OBBlackListMessage: {
      body: 'No es posible continuar con tu onboarding.\nEstamos teniendo problemas para crear tu cuenta.',
      title: 'Algo salió mal',
    },
    deviceError: 'Este télefono físico ya fue usado por otro cliente',
    errors: {
      backgroundCrossCheck: '● Asegurate de tomarte todas las fotos en el mismo sitio.',
      brightness: '● Verificá que tu rostro no se vea excesivamente brilloso.',
      icao: '● Verificá no tener ningún objeto que te cubra el rostro.\n● Colocate dentro del círculo de referencia.',
      identity: 'No pudimos validar tu identidad',
      identity2: 'Volvé a tomarte las fotos de selfie y prueba de vida.',
      invalidMail: 'El mail ingresado es inválido',
      oldDni:
        'Se requiere el último DNI vigente para realizar la creación de la cuenta. Volvé a ejecutar el proceso de alta de la cuenta con el dni vigente.',
    },
    expiredLink: {
      subtitle:
        'El enlace para validar tu email está vencido.\nAgregá tu email nuevamente así te enviamos un nuevo enlace.\nSi ya pediste otro, no hace falta: abrí el del último e-mail, en el dispositivo y navegador en el que lo pediste.',
      title: 'Enlace vencido',
    },
    key: 'Clave',
    mailAlreadyOnboarded: 'El email que estás usando está asociado a una luCuenta existente.',
    mailInProcess:
      'El email que estás usando está en proceso de revision, nos estaremos comunicando a la brevedad.',
    manualError: {
      subtitle1:
        'Por favor, asegurate de escribir tus datos correctamente. Si están bien, regresá a «Crear cuenta» y volvé a tomar las fotos.',
      subtitle2: 'Por favor, asegurate de escribir tus datos correctamente.',
      subtitle3: 'Por favor, reiniciá tu onboarding.',
    },
    msgUserRegister: 'Ya tenés una cuenta Lumonet o estás tramitando una. Intentá con otro email.',
    registeredPhone:
      'El número de teléfono que estás usando está asociado a una luCuenta existente o a una en curso, por favor intentá con otro número de teléfono.',
    resolutions: {
      congrats: {
        action: 'Ir a mi cuenta',
        logIn: 'Ingresá con el usuario y la contraseña que elegiste.',
        subtitle: 'Tu cuenta y caja de ahorro están listas para empezar a utilizarlas.',
        title: '¡Ya sos lumer!',
      },
      error: {
        footerSubtitle:
          'Estamos verificando tus datos manualmente. Apenas tengamos novedades te avisamos por mail cuando puedas usar tu cuenta',
        footerTitle: 'Seguimos trabajando para vos',
        subtitle: 'Todavía no se creó tu cuenta',
        title: 'Crear cuenta',
      },
      generic: {
        subtitle: 'Volvé a intentar.',
        title: 'Ocurrió un error al cargar tus datos',
      },
      manual: {
        footerSubtitle: 'De tu lado ya está todo hecho. Ahora nos toca terminar el proceso nosotros.',
        footerTitle: 'Estamos creando tu cuenta',
        subtitle: '¡Ya casi Lumer!',
        title: 'Crear cuenta',
      },
      younger: {
        footerSubtitle:
          'Por el momento no ofrecemos cuentas para menores, pero esperamos pronto puedas sumarte a Lumo.',
        footerTitle: 'No podemos crear tu cuenta',
        subtitle: '¡Paciencia! Todo llega',
        title: 'Crear cuenta',
      },
    },
    selectPep: {
      PEPLink: 'Más información',
    },
    smsInvalidCode: 'Ingresaste un código incorrecto',
    step1: {
      renaper: 'RENAPER',
      renaperInfo1: 'Continuando con este proceso presta el ',
      renaperInfo2: 'consentimiento informado ',
      renaperInfo3: 'para confrontar los datos con el ',
    },
    step13: {
      expire: 'Expiró el tiempo de recupero de contraseña. Iniciá el proceso nuevamente.',
      sameDevice: 'Pedí el nuevo enlace y abrilo en el mismo dispositivo y navegador.',
    },
    step6: {
      document: 'DNI',
      firstName: 'Nombre',
      gender: 'Sexo',
      lastName: 'Apellido',
      takeItEasyBoy:
        'Si hay alguna diferencia en tus datos, no te preocupes que nos contactaremos al terminar el proceso.',
      title: 'Confirmá tus datos',
    },
    stepConfirmManualDataDni: {
      confirm: 'Mis datos están bien',
      title: 'Confirmá tus datos',
      warning:
        'Es muy importante que verifiques que estos datos sean correctos. Si no están bien regresá y modificalos',
    },
    stepCreatePassword: {
      oldPassword: 'Ya usaste esta clave anteriormente.\nElegí una nueva que cumpla con los requisitos.',
      termAndCondPartFour: 'anexos de precios',
      termAndCondPartOne: 'Al crear la cuenta estás aceptando los ',
      termAndCondPartThree: ' y el ',
      termAndCondPartTwo: 'términos y condiciones',
      title: 'Establecer contraseña',
      titleOldPasswordModal: 'Contraseña repetida',
    },
    stepCreateUser: {
      condition1: 'Entre 5 y 20 caracteres',
      condition2: 'Podés combinar letras y números',
      condition3: 'No comiences con un número',
      condition4: 'No uses caracteres especiales (por ejemplo: #, $, &)',
      title: 'Configurar usuario',
      user: 'Usuario',
      userExists: 'El nombre de usuario ya está en uso, por favor elegí otro.',
    },
    stepDataPersonal: {
      dpto: 'Dto.',
      floor: 'Piso',
      locality: 'Localidad',
      maritalStatus: 'Estado civil',
      postalCode: 'Cod. Postal',
      province: 'Provincia',
      provinceEmpty: 'Necesitás seleccionar una provincia',
      street: 'Calle',
      streetNumber: 'Número',
      subtitle:
        'Utilizá los datos de tu domicilio actual.\nMás adelante vas a poder ingresar otra para el envío de productos.',
      title: 'Completá tu dirección',
    },
    stepEnterSms: {
      areaCode: 'Cód. de área',
      continue: 'Continuar',
      correctPhone: '¿Este teléfono es correcto?',
      error: {
        goHome: 'Volver al inicio',
        subtitle:
          'Debe ser argentino, incluir el código de \nárea sin el 0 ni 9 y no tener el 15.\n(Ej: 1145671234)',
        title: 'Revisá que el número esté correcto',
        tryAgain: 'Intentar nuevamente',
      },
      inputTitle: 'Código de área sin 0 ni 9 + número sin 15',
      msgFooter: 'Utilizamos tu número para la seguridad de tu cuenta e identidad',
      no: 'No',
      phoneNumber: 'Número sin 15',
      title: 'Ingresá tu número\nde teléfono',
      yes: 'Si',
    },
    stepManualDataDni: {
      form: {
        birthDate: 'Fecha de nacimiento',
        documentNumber: 'Número de documento',
        gender: 'Género',
        lastname: 'Apellido',
        name: 'Nombre',
        tramitNumber: 'Número de trámite',
      },
      genders: {
        M: 'Masculino',
        F: 'Femenino',
        O: 'Otro',
      },
      title: 'Ingresá tus datos',
    },
    stepSpecialCondition: {
      FATCA: {
        link: FATCA_PAGE,
        info: 'La ley FATCA requiere la identificación de las personas estadounidenses entre los que se encuentran: ciudadanos o residentes legales y/o tributarios de Estados Unidos, residentes estadounidenses con tarjeta de residencia (Green Card), nacidos en Estados Unidos, y/o residentes parciales y personas jurídicas creadas u organizadas en los Estados Unidos o leyes de ese país. Más información.',
        subtext: 'Según la Ley FATCA de Estados unidos',
        text: 'Soy una persona estadounidense',
        title: 'Ley FATCA',
      },
      OCDE: {
        link: OCDE_PAGE,
        info: 'La Organización para la Cooperación y el Desarrollo Económico requiere que la entidad identifique si sos residente fiscal extranjero y/o tributas impuestos en un país distinto de Argentina. Más información.',
        subtext: 'Según la Ley OCDE',
        text: 'Soy una persona con residencia fiscal\nen el exterior',
        title: 'Ley OCDE',
      },
      OS: {
        link: 'https://www.argentina.gob.ar/uif/sujetos-obligados',
        info: 'Los sujetos obligados son aquellos que realizan algunas de las actividades contempladas en la Ley 25.246. Más información.',
        subtext: 'Realizo alguna actividad contemplada en la\nLey 25.246',
        text: 'Soy Sujeto Obligado',
        title: 'Sujetos Obligados - Ley 25.246',
      },
      PEP: {
        link: 'https://servicios.infoleg.gob.ar/',
        info: 'Son PEPs los Funcionarios Públicos Extranjeros, Nacionales y Municipales con cargos jerárquicos; Directivos de empresas estatales o de la APN; Funcionarios Diplomáticos, de Universidades Públicas; Autoridades de partidos políticos o alianzas electorales; sindicales; Personas humanas controlantes de  personas jurídicas privadas que reciben fondos públicos destinados a terceros; como así también cónyuge, familiares hasta el 2° grado de consanguinidad o afinidad, personas allegadas, cercanas o con las que tenga vínculo o relación.',
        subtext: 'Tengo un cargo en la función pública, o soy\nfamiliar de alguien que lo es',
        text: 'Soy una persona expuesta políticamente',
        title: 'Persona Expuesta Políticamente',
      },
      none: {
        text: 'Ninguna opción es correcta',
      },
      subtitle: 'Marcá las opciones que correspondan',
      title: '¿Cumplís con alguna\nde estas condiciones?',
    },
    stepValidationSms: {
      called: 'Te lo comunicamos en una llamada al',
      confirm: 'Confirmar',
      isCorrect: 'Sí, es correcto',
      isThisYourNumber: '¿Este es tu número actual?',
      letsChatTitle: 'Detectamos varios intentos de validación y queremos ayudarte',
      modifyNumber: 'No, quiero modificar el número',
      or: 'o por ',
      resend: 'No me llegó el código',
      resendCode: 'Reenviar código',
      resendQuestion: '¿No te llegó el código?\n¡Te lo podemos reenviar!',
      resendQuestionCheck:
        '- Revisá que tu número sea el correcto.\n- Asegurate de tener señal en tu teléfono.',
      resendQuestionForgot:
        'Antes, asegurate de que tu número sea el correcto y de tener señal en tu teléfono.',
      sentTo: 'Te lo enviamos en un SMS al',
      smsNotValidated1: 'No hemos podido validar tu teléfono.',
      smsNotValidated2: 'Lo intentaremos de nuevo mas tarde',
      title: 'Ingresá el código de validación',
      validatedSuccessfully1: '¡Ya validamos tu teléfono!',
      validatedSuccessfully2: 'Seguí disfrutando de la app con más seguridad y tranquilidad.',
      whatsapp: 'WhatsApp',
      writeUs: 'Escribinos a ',
    },
    takePhotos: {
      atemptsModal: {
        continue: 'Continuar',
        subtitle:
          'No pudimos obtener la información de tu DNI. Intentá encuadrar el DNI en el recuadro y asegurate de que no se vea borroso.',
        subtitleManual:
          'No pudimos obtener la información de tu DNI.\nNo te preocupes, podés ingresar los datos manualmente para continuar.',
        title: 'Error al leer DNI',
        tryAgain: 'Intentar nuevamente',
      },
      backSms: {
        title: 'Dorso del DNI',
      },
      documentScanner: {
        back: {
          title: 'Encuadrá el dorso de tu DNI',
        },
        front: {
          subtitle: 'Asegurate de tener buena luz y que\nlos datos sean legibles.',
          title: 'Encuadrá el frente de tu DNI',
        },
        subTitle: 'Revisá que esté en foco y bien iluminado.',
        title: '¿Podés ver tu DNI correctamente?',
      },
      frontSms: {
        description: 'Asegurate de tener el último DNI emitido por el gobierno.',
        title: 'Frente del DNI',
      },
      legend: 'La foto se tomará automaticamente luego del contador',
      lifeTest: {
        description: 'Queremos corroborar que seas vos mediante un gesto facial.',
        title: 'Prueba de identidad',
      },
      selfie: {
        description: 'Asegurate de no tener ningún elemento en tu cara como anteojos o gorros.',
        title: 'Selfie',
      },
      subtitle: 'Ahora vamos a necesitar sacarle unas fotos a\ntu DNI y a vos para corroborar tu identidad.',
      subtitleSuccess: 'Ya tenemos tus fotos para confirmar tu identidad.',
      success: {
        subTitle: 'Revisá que esté en foco y bien iluminado.',
        title: '¿Te ves correctamente?',
      },
      title: 'Vamos a sacarnos\nunas fotos',
    },
    timeoutError: {
      footerSubtitle:
        'Asegurá que tu conexión a internet sea fuerte y volvé a intentar. Si el problema sigue no vamos a tardar en resolverlo',
      footerTitle: 'Podés intentarlo más tarde',
      subtitle: 'Ocurrió un error inesperado',
      title: 'Crear cuenta',
    },
    tryAgain: 'Intentar de nuevo',
  },
  documentScanner: {
    allowInBrowser: 'Si tu navegador no te pregunta, permitila en sus ajustes.',
    enable: 'Habilitar',
    failed: 'No pudimos abrir la cámara',
    noPermissions: 'No tienes acceso a la cámara',
    noCodes: 'Tu navegador no puede leer códigos.',
    whyFailed: 'Fijate que esté conectada y que no la use otra app, y volvé a intentar.',
  },
  error: {
    subtitle: 'No se ha podido realizar\nla operación',
    title: 'Algo salió mal',
  },
  faceScanner: {
    changeGesture: 'Quiero probar con otro gesto',
  },
  lifeTest: {
    closeEyeAction: 'Cerrá el ojo %{eye}',
    left: 'izquierdo',
    right: 'derecho',
    smileAction: 'Sonreí mostrando los dientes',
  },
  openingHelp: {
    allowCamera: 'Permitila en los ajustes y volvé a entrar a este paso.',
    codeRefused: 'Tu código de invitación ya no es válido.',
    freeCamera: 'Fijate que esté conectada y que no la use otra app, y volvé a entrar a este paso.',
    gestureNotSeen:
      'Si no vemos tu gesto, buscá más luz y acercá la cara. Si sigue igual, probá con otro teléfono: ahí empezás de nuevo.',
    takePhoto: 'Sacar foto',
    waitForShutter: 'Enseguida aparece acá el botón para sacar la foto.',
  },
  obSelectCode: {
    call: 'Por llamada telefónica',
    callTo: 'Te llamaremos al %{value}',
    modifyTel: 'Modificar número de teléfono',
    sendMessage: 'Te enviaremos un mensaje al %{value}',
    sms: 'En un SMS',
    subtitle: '¿En dónde querés recibirlo?',
    title: 'Te enviaremos un código \nde 4 dígitos',
    validateTitle: 'Validar teléfono',
  },
  scanFace: {
    subtitle: 'Asegurate de no tener ningún elemento en tu cara como ',
    subtitleEnd: 'anteojos o gorros',
    title: 'Ubicate en el\ncentro del círculo',
  },
  verifyPhoneModal: {
    isRequired: 'Necesitamos validar tu teléfono para que puedas acceder a este medio de pago.',
    later: 'Más tarde',
    oneTimeLeft: 'Podés saltear este paso sólo una vez más.',
    subtitle: 'Es obligatorio para que puedas seguir usando la app de forma segura.',
    title: 'Necesitamos validar tu teléfono',
    twoTimesLeft: 'Podés saltear este paso hasta 2 veces.',
    validateNow: 'Validar ahora',
  },
} as const;
