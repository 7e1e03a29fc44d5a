import { LEGAL_ADDRESS, LEGAL_NAME, SUPPORT_EMAIL, SUPPORT_PHONE } from '@/constants/config';

import type { TermsPart } from './TermsPart';

/** The bank's terms for trading coins. */
export const lumoTerms: TermsPart[] = [
  {
    paragraphs: [
      `Por la presente solicito a ${LEGAL_NAME} (en adelante, “Lumo”) que habilite en su aplicación un espacio de Marketplace, desde el cual pueda operar con criptoactivos en los términos y condiciones que siguen.`,
    ],
  },
  {
    heading: '1. SOLICITUD DEL ESPACIO MARKETPLACE',
    paragraphs: [
      'A través del Marketplace solicito también la apertura de una cuenta a mi nombre en Ripio (MOONBIRD S.R.L.), en adelante “Ripio”. Ripio compra, custodia y vende los criptoactivos y provee la billetera virtual en la que quedan registrados. Lumo solo pone a disposición el espacio de Marketplace y la visualización de la tenencia, de los pasos de compra y de venta y de las cotizaciones que informa Ripio.',
    ],
  },
  {
    large: true,
    paragraphs: [
      'La tenencia de criptoactivos queda en custodia de Ripio. Ripio no es una entidad financiera autorizada a operar por el BCRA. Los criptoactivos no son depósitos y no cuentan con la garantía de los depósitos.',
    ],
  },
  {
    paragraphs: [
      '1.1. Autorizo a Lumo a debitar de mi caja de ahorro en pesos el importe de cada compra que confirme, junto con los impuestos y las comisiones que correspondan, y a transferirlo a Ripio. El importe de cada venta se acredita en la misma caja de ahorro.',
    ],
  },
  {
    heading: '2. ACEPTACIÓN DE LOS TÉRMINOS Y CONDICIONES',
    paragraphs: [
      '2.1. Estos términos y condiciones quedan aceptados cuando marco la casilla correspondiente y confirmo desde la aplicación, con mi usuario y mi contraseña.',
      '2.2. Lumo puede modificarlos. Me va a informar todo cambio con una anticipación de al menos sesenta días corridos, por la aplicación o por el correo electrónico que tengo registrado.',
      '2.3. Si no estoy de acuerdo con un cambio, puedo dejar de operar y pedir la baja del espacio de Marketplace sin costo, antes de que el cambio entre en vigencia. Si sigo operando después, se entiende que lo acepto.',
    ],
  },
  {
    heading: '3. DECLARACIONES Y AUTORIZACIONES',
    paragraphs: [
      '3.1. Declaro que los datos que di son ciertos, que los fondos con los que voy a operar tienen origen lícito y que opero por cuenta propia.',
      '3.2. Autorizo a Lumo a compartir con Ripio mis datos personales, de contacto y de identificación fiscal, y la documentación que haga falta para abrir y mantener mi cuenta y para cumplir las normas de prevención del lavado de activos y del financiamiento del terrorismo.',
    ],
  },
  {
    heading: '4. FALLAS DEL SISTEMA Y DE LAS TRANSACCIONES',
    paragraphs: [
      '4.1. El servicio depende de redes de comunicación y de sistemas de terceros, y puede interrumpirse por mantenimiento o por fallas ajenas a Lumo.',
      '4.2. La cotización que se muestra antes de confirmar vale por el plazo que se indica en pantalla. Vencido ese plazo, la operación no se realiza y puedo pedir una cotización nueva.',
      '4.3. Si se debita un importe y la compra no se concreta, Lumo lo devuelve a mi caja de ahorro en cuanto Ripio confirma que la operación no se hizo.',
      '4.4. Si se acredita por error un importe o una cantidad que no me corresponde, autorizo a que se revierta, con aviso previo y con el detalle del error.',
    ],
  },
  {
    heading: '5. CIERRE DE LA CUENTA',
    paragraphs: [
      'Puedo pedir el cierre de mi cuenta en Ripio en cualquier momento. Antes tengo que vender mi tenencia o indicar adónde transferirla. El cierre de mi caja de ahorro en Lumo también da de baja el espacio de Marketplace.',
    ],
  },
  {
    heading: '6. SEGURIDAD',
    paragraphs: [
      '6.1. Mi usuario y mi contraseña son personales. No los comparto con nadie, y Lumo nunca me los va a pedir.',
      '6.2. Las operaciones que se confirmen con mis credenciales se consideran hechas por mí, salvo que haya avisado antes de su pérdida o robo.',
      '6.3. Si pierdo el teléfono o sospecho que alguien conoce mis credenciales, tengo que avisar de inmediato por los canales de atención de Lumo.',
      '6.4. Lumo puede suspender las operaciones de forma preventiva cuando detecte movimientos inusuales, y me va a informar el motivo en cuanto la normativa lo permita.',
    ],
  },
  { heading: 'CONDICIONES GENERALES APLICABLES AL SERVICIO' },
  {
    heading: '7. ACEPTACIÓN Y REVOCACIÓN',
    paragraphs: [
      'Puedo revocar esta solicitud dentro de los diez días hábiles de haberla aceptado, sin costo ni responsabilidad, siempre que no haya operado. La revocación se notifica por el mismo medio por el que contraté el servicio.',
    ],
  },
  {
    heading: '8. DOMICILIO Y COMUNICACIONES',
    paragraphs: [
      '8.1. Constituyo domicilio en el que tengo registrado en Lumo, donde son válidas todas las notificaciones hasta que informe otro.',
      '8.2. Acepto como domicilio electrónico mi dirección de correo registrada y la sección de notificaciones de la aplicación.',
      `8.3. Lumo constituye domicilio en ${LEGAL_ADDRESS}.`,
    ],
  },
  {
    heading: '9. IMPUESTOS Y GASTOS',
    paragraphs: [
      'Están a mi cargo los impuestos, tasas y contribuciones, actuales o futuros, que graven mis operaciones o mi tenencia. Lumo y Ripio actúan como agentes de retención o de percepción cuando la normativa lo exige.',
    ],
  },
  {
    heading: '10. COMISIONES Y CARGOS',
    paragraphs: [
      '10.1. Lumo no cobra por habilitar ni por mantener el espacio de Marketplace.',
      '10.2. La diferencia entre el precio de compra y el de venta remunera a Ripio. Toda comisión que se agregue se informa antes de confirmar la operación, con la anticipación que fija la normativa.',
    ],
  },
  {
    heading: '11. COMPENSACIÓN',
    paragraphs: [
      'Autorizo a Lumo a compensar los importes que adeude por operaciones hechas en el Marketplace con los saldos de mis cuentas en Lumo, dentro de los límites que permite la ley.',
    ],
  },
  {
    heading: '12. DATOS PERSONALES',
    paragraphs: [
      '12.1. Lumo trata mis datos conforme a la Ley 25.326 de Protección de los Datos Personales, y solo para prestar el servicio y cumplir sus obligaciones legales.',
      '12.2. Puedo ejercer el derecho de acceso en forma gratuita a intervalos no inferiores a seis meses, salvo que acredite un interés legítimo, y pedir la rectificación, la actualización o la supresión de mis datos.',
      '12.3. La Agencia de Acceso a la Información Pública, órgano de control de la Ley 25.326, atiende las denuncias y los reclamos de quienes resulten afectados en sus derechos por el incumplimiento de las normas de protección de datos personales.',
    ],
  },
  {
    heading: '13. CARTERA DE CONSUMO',
    paragraphs: [
      'Declaro que contrato el servicio como destinatario final, en beneficio propio o de mi grupo familiar. Esta operación integra la cartera de consumo, y se le aplica la Ley 24.240 de Defensa del Consumidor.',
    ],
  },
  {
    heading: '14. RESCISIÓN',
    paragraphs: [
      'Lumo puede dar de baja el espacio de Marketplace con un aviso previo de treinta días corridos, o de inmediato cuando se incumplan estos términos o lo exija una autoridad competente. La baja no afecta mi derecho sobre la tenencia custodiada por Ripio.',
    ],
  },
  {
    heading: '15. JURISDICCIÓN',
    paragraphs: [
      'Toda controversia se somete a los tribunales ordinarios que correspondan a mi domicilio real, y se rige por las leyes de la República Argentina.',
    ],
  },
  {
    heading: '16. FIRMA DEL TITULAR',
    paragraphs: [
      'La aceptación desde la aplicación, con mis credenciales, equivale a mi firma y expresa mi conformidad con todo lo anterior.',
    ],
  },
  {
    heading: '17. CONSULTAS Y RECLAMOS',
    paragraphs: [
      `17.1. Puedo hacer consultas y reclamos por el chat de la aplicación, por correo electrónico a ${SUPPORT_EMAIL} o por teléfono al ${SUPPORT_PHONE}.`,
      '17.2. Lumo deriva a Ripio lo que se refiera a la custodia, la cotización o la ejecución de una operación, y me informa la respuesta dentro de los diez días hábiles.',
    ],
  },
];
