import type {
  DigitalFolderDocument,
  DocumentAnswer,
  LegalTemplate,
} from '../../src/services/TemplateService.types.ts';
import { contractsOf } from '../contracts/contractsOf.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { documentOf } from '../frame/documentOf.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const GENERAL = table<[title: string, ...paragraphs: string[]]>({
  REFINANCING_TYC: [
    'Refinanciación: términos y condiciones',
    'La refinanciación reemplaza tu deuda por un préstamo en cuotas fijas y en pesos.',
    'Las cuotas se debitan de tu cuenta el día de su vencimiento. Podés cancelar el total cuando quieras, sin cargo.',
  ],
  MODO_TYC: [
    'Billetera: términos y condiciones',
    'Con la billetera pagás en comercios con el dinero de tu cuenta o con tus tarjetas, leyendo un código QR.',
    'El servicio no tiene costo. Podés desvincular tus tarjetas cuando quieras.',
  ],
  FCI_TYC: [
    'Fondos comunes de inversión: términos y condiciones',
    'Las inversiones en fondos comunes no son depósitos en una entidad financiera y no tienen garantía.',
    'El valor de las cuotapartes puede subir o bajar. Los rendimientos pasados no aseguran los futuros.',
  ],
  FCI_TYC_CORVEL: [
    'Fondos comunes de inversión: reglamento de gestión',
    'Este reglamento fija los objetivos, la política de inversión y los honorarios de cada fondo.',
    'Las suscripciones y los rescates se liquidan al valor de la cuotaparte del día.',
  ],
});

const signed = ({ firstName, lastName, documentNumber }: Customer): [string, string][] => [
  ['Cliente', `${firstName} ${lastName}`],
  ['DNI', documentNumber],
];

/** Creates the document of a contract that the customer has accepted, with their name on it. */
async function acceptedBy(call: Call, isInFolder: boolean): Promise<DocumentAnswer> {
  const contract = contractsOf(call.bank, call.customer).find(
    ({ id, docType, isInFolder: lies = false }) =>
      String(id) === call.param('id') && docType === call.param('type') && lies === isInFolder,
  );
  if (!contract) throw new Refusal(404, 'TEMPLATE_NOT_FOUND');
  return {
    content: await documentOf({
      title: contract.title,
      rows: signed(call.customer),
      paragraphs: [
        'Leíste y aceptaste estas condiciones por medios electrónicos al contratar el producto.',
        'Podés revocar la contratación sin costo dentro de los 10 días hábiles, desde «Botón de arrepentimiento».',
      ],
    }),
  };
}

function checkOwner(call: Call) {
  if (call.param('cuil') !== call.customer.cuil) throw new Refusal(403, 'FORBIDDEN');
}

/** The contracts that the customer accepted, and terms that are the same for everybody. */
export const legalDocuments = area({
  routes: {
    'GET api/v1/template/history/user/:cuil': (call): LegalTemplate[] => {
      checkOwner(call);
      return contractsOf(call.bank, call.customer)
        .filter(({ isInFolder }) => !isInFolder)
        .map(({ id, docType, title }) => ({ idDocBantotal: id, fileName: `${title}.pdf`, docType }));
    },
    'GET api/v1/template/history/user/:cuil/:type/:id': (call) => {
      checkOwner(call);
      return acceptedBy(call, false);
    },

    'GET api/v1/template/api-digital-folder/documents/user': ({ bank, customer }): DigitalFolderDocument[] =>
      contractsOf(bank, customer)
        .filter(({ isInFolder }) => isInFolder)
        .map(({ id, docType, title }) => ({ id, title, type: docType, format: 'pdf' })),
    'GET api/v1/template/api-digital-folder/:type/:id/attachment': (call) => acceptedBy(call, true),

    'GET api/v1/template/api-documentation/:type/template': async (call): Promise<DocumentAnswer> => {
      const [title, ...paragraphs] = GENERAL[call.param('type')] ?? [];
      if (!title) throw new Refusal(404, 'TEMPLATE_NOT_FOUND');
      return { content: await documentOf({ title, paragraphs }) };
    },

    'GET api/v1/template/tyc-dollar-mep-account': async ({ bank, customer, query }) => {
      bank.ledger.find({ owner: customer.username, number: query.accountNumber ?? '' });
      if (query.dniNumber !== customer.documentNumber) throw new Refusal(403, 'FORBIDDEN');
      return {
        template: await documentOf({
          title: 'Cuenta inversión: términos y condiciones',
          rows: [...signed(customer), ['Cuenta vinculada', query.accountNumber ?? '']],
          paragraphs: [
            'Con la cuenta inversión comprás y vendés bonos y fondos a tu nombre. Abrirla y mantenerla no tiene costo.',
            'El valor de las inversiones puede subir o bajar, y no está garantizado.',
          ],
        }),
      };
    },
  },
});
