import { CRYPTO_PARTNER_PAGE } from '@/constants/config';

import type { TermsPart } from './TermsPart';

/** The terms of the partner that trades and keeps the coins. */
export const partnerTerms: TermsPart[] = [
  {
    paragraphs: [
      `Los servicios de compra, venta, custodia y cotización de activos digitales son prestados por MOONBIRD S.R.L. (en adelante, “Ripio”) junto con Lumo, a través de la plataforma de Lumo y de su espacio de Marketplace (en adelante, el “Sitio”). La información completa sobre Ripio está en ${CRYPTO_PARTNER_PAGE}.`,
      'Estos términos y condiciones generales rigen el acceso al Sitio y su uso, y la relación entre Ripio y cada persona que lo utiliza (en adelante, el “Usuario”). Quien no los acepte no puede usar los servicios.',
    ],
  },
  {
    heading: '1. Capacidad',
    paragraphs: [
      'Los servicios están disponibles solo para personas con capacidad legal para contratar, que tengan al menos 18 años y residan en la Argentina. Están pensados para personas calificadas, que comprenden los riesgos de los activos digitales y pueden afrontar una pérdida.',
    ],
  },
  {
    heading: '2. Registro',
    paragraphs: [
      'Para operar hace falta una cuenta, que se abre con los datos que el Usuario ya dio a Lumo. El Usuario garantiza que son exactos y se compromete a mantenerlos al día. Ripio puede pedir documentación adicional y rechazar un registro cuando la normativa lo exija. La cuenta es única, personal e intransferible.',
    ],
  },
  {
    heading: '3. Uso del Sitio',
    paragraphs: [
      'El Usuario utiliza el Sitio conforme a la ley y a estos términos. No puede usarlo para ocultar el origen de fondos, operar por cuenta de terceros, interferir con su funcionamiento ni acceder a datos de otras personas. Cada orden confirmada es firme y no puede cancelarse.',
    ],
  },
  {
    heading: '4. Seguridad y recuperación de contraseñas',
    paragraphs: [
      'El acceso se hace con las credenciales de Lumo. El Usuario es responsable de su cuidado y avisa de inmediato si las pierde o si advierte un uso no autorizado. La recuperación de la contraseña se hace únicamente por los canales de Lumo.',
    ],
  },
  {
    heading: '5. Modificaciones de los términos',
    paragraphs: [
      'Ripio puede modificar estos términos. Los cambios se comunican por el Sitio con sesenta días corridos de anticipación. El Usuario que no los acepte puede cerrar su cuenta sin costo antes de su entrada en vigencia.',
    ],
  },
  {
    heading: '6. Derechos de propiedad',
    paragraphs: [
      'Las marcas, los programas, los diseños y los contenidos del Sitio pertenecen a Ripio, a Lumo o a sus licenciantes. Su uso no otorga al Usuario ningún derecho sobre ellos. Los activos digitales que el Usuario compra son de su propiedad, y Ripio los custodia a su nombre.',
    ],
  },
  {
    heading: '7. Obligaciones impositivas y legales',
    paragraphs: [
      'El Usuario es responsable de declarar sus operaciones y su tenencia y de pagar los tributos que correspondan. Ripio informa a las autoridades competentes lo que la normativa dispone, entre otros a la Unidad de Información Financiera y al organismo recaudador.',
    ],
  },
  {
    heading: '8. Responsabilidad',
    paragraphs: [
      'Ripio no garantiza el valor futuro de ningún activo digital ni da asesoramiento de inversión. No responde por las pérdidas que resulten de la variación de los precios, de decisiones del Usuario o de hechos de terceros ajenos a su control. Nada de lo anterior limita los derechos que la ley reconoce a los consumidores.',
    ],
  },
  {
    heading: '9. Alcance de los servicios',
    paragraphs: [
      'Los servicios comprenden la compra y la venta de activos digitales contra pesos, su custodia y la información de cotizaciones. No incluyen el envío a billeteras externas ni la recepción desde ellas, salvo que el Sitio lo ofrezca de forma expresa. Rigen los montos mínimos y los límites que se informan en cada operación.',
    ],
  },
  {
    heading: '10. Fallas del sistema',
    paragraphs: [
      'El Sitio puede no estar disponible por mantenimiento, congestión o fallas de las redes en las que se registran los activos digitales. Ripio hace lo razonable para restablecerlo cuanto antes, y conserva el registro de las órdenes ya confirmadas.',
    ],
  },
  {
    heading: '11. Empleados del Sitio',
    paragraphs: [
      'Los empleados de Ripio y de Lumo no piden contraseñas ni códigos, y no están autorizados a recibir fondos del Usuario ni a operar en su nombre. Toda conducta contraria debe denunciarse por los canales de atención.',
    ],
  },
  {
    heading: '12. Indemnidad',
    paragraphs: [
      'El Usuario mantiene indemnes a Ripio y a Lumo frente a los reclamos de terceros que se originen en su incumplimiento de estos términos o de la ley, incluidos los gastos razonables de defensa.',
    ],
  },
  {
    heading: '13. Vigencia y terminación',
    paragraphs: [
      'Estos términos rigen desde su aceptación y por tiempo indeterminado. El Usuario puede terminarlos en cualquier momento, una vez vendida su tenencia. Ripio puede hacerlo con treinta días corridos de aviso, o de inmediato ante un incumplimiento grave. En todos los casos el Usuario recupera el valor de los activos custodiados.',
    ],
  },
];
