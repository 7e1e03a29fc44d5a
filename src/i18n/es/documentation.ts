import { LEGAL_NAME } from '@/constants/config';

export const documentation = {
  dia: {
    attach: {
      another: 'Adjuntar otra documentación',
      file: 'Subir archivo',
      photo: 'Tomar foto',
      photoName: 'Foto sacada desde Lumo',
      remove: 'Quitar %{name}',
      title: 'Adjuntar archivo',
      tooLarge: {
        subtitle: 'Cada documento adjunto\nno puede superar los 5MB.',
        title: 'Tamaño invalido',
      },
    },
    done: {
      subtitle: 'Te avisaremos a la brevedad',
      title: '¡Enviaste tu documentación\ncon éxito!',
    },
    failed: {
      received: 'El banco ya está analizando la documentación que enviaste antes.',
      subtitle: 'Podés intentar nuevamente.',
      title: 'No pudimos procesar la\n operación en este momento',
    },
    lost: 'Se cortó la comunicación con el banco. Podés enviar la documentación otra vez: si ya llegó, no se repite.',
    otherOptions: 'Otros tipos de documentación',
    recap: {
      date: 'Fecha',
      title: 'Envio documentación',
    },
    showRequired: 'Ver documentación requerida',
    status: {
      button: {
        label: 'Enviar documentación',
      },
      serviceError: {
        body: 'En este momento no podemos obtener el estado del análisis de tu documentación.',
        title: 'Lumer, ingresá nuevamente más tarde',
      },
    },
    /** The sworn declaration, and the consent to the use of personal data. */
    tyc:
      'Declaro bajo juramento que los datos consignados y la documentación adjunta en este formulario son correctos y completos, que fueron confeccionados sin omitir ni falsear dato alguno y que tienen carácter de declaración jurada. Me obligo a informar a Lumo cualquier modificación que se produzca, dentro de las setenta y dos (72) horas de ocurrida.\n' +
      `Los datos personales que brindo serán incorporados a una base de datos cuyo titular es ${LEGAL_NAME}, con domicilio en su sede social inscripta, que los usará para analizar mi perfil y para ofrecerme sus productos y servicios financieros.\n` +
      'Como titular de los datos personales, puedo ejercer en cualquier momento y en forma gratuita los derechos de acceso, rectificación y supresión de mis datos, de acuerdo con lo dispuesto por la Ley Nacional 25.326 de Protección de los Datos Personales.\n' +
      `Presto mi consentimiento libre, expreso e informado para que ${LEGAL_NAME} transfiera la información contenida en este formulario a los organismos de control que la requieran y a las empresas que prestan servicios de informes crediticios, con el alcance que permite la normativa vigente en la materia.\n` +
      'Como titular de los datos personales tengo la facultad de ejercer el derecho de acceso a los mismos en forma gratuita a intervalos no inferiores a seis meses, salvo que se acredite un interés legítimo al efecto, conforme lo establecido en el artículo 14, inciso 3, de la Ley 25.326.\n' +
      'La Dirección Nacional de Protección de Datos Personales, órgano de control de la Ley 25.326, tiene la atribución de atender las denuncias y los reclamos que interpongan quienes resulten afectados en sus derechos por el incumplimiento de las normas vigentes en materia de protección de datos personales.',
    webForm: '¿Qué tipo de documentación\nnecesitamos?',
  },
} as const;
