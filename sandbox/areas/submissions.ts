import type {
  DocumentationStatus,
  DynamicForm,
  SubmissionEntry,
} from '../../src/services/DocInAppService.types.ts';
import { checkAnswers } from '../documentation/checkAnswers.ts';
import { incomeForm } from '../documentation/incomeForm.ts';
import { area } from '../frame/area.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

/** The duration of a review, and of the wait after it until the customer may invest, in milliseconds. */
const DAY = 86_400_000;

const UNREADABLE = 'unreadableDocuments';
const REJECTED = 'rejectedDocuments';

type File = Pick<DocumentationStatus, 'status'> & {
  /** Whether accepted documents have taken effect, so that the customer may invest. */
  isProven?: boolean;
};

/** The documents that the bank requests from customers, and the state of their review. */
export const submissions = area<PerCustomer<File>>({
  start: perCustomer(({ username }) => ({
    status: username === 'sincomprobar' ? 'INVALID_DOCUMENTATION' : 'EMPTY',
  })),
  guide: () => ({
    title: 'Documentación',
    text: 'A «sincomprobar» el banco le pide documentación para operar dólar MEP: está en Inversiones. Lo que envía se revisa en un día, y al otro ya puede operar: para verlo, adelantá el reloj. También se la pide a «sindolares», que igual no puede invertir sin una cuenta en dólares.',
    switches: [
      { name: UNREADABLE, label: 'La documentación que llega no se puede leer: hay que enviarla otra vez' },
      { name: REJECTED, label: 'La documentación que llega se rechaza' },
    ],
  }),
  routes: {
    'GET api/v1/requisites-forms/:product': (): DynamicForm => incomeForm,

    'GET api/v1/submissions': ({ customer, query }, of): DocumentationStatus => {
      const { status } = of(customer);
      const isWanted = status === 'EMPTY' || status === 'INVALID_DOCUMENTATION';
      return { status, action: isWanted ? 'REQUIERE_INFORMACION' : '', formType: query.formType ?? '' };
    },

    'POST api/v1/submissions': (call, of) => {
      const { bank } = call;
      const file = of(call.customer);
      if (file.status !== 'EMPTY' && file.status !== 'INVALID_DOCUMENTATION')
        throw new Refusal(409, 'ALREADY_SENT');
      checkAnswers(incomeForm, call.body<{ answers: SubmissionEntry[] }>().answers);
      file.status = 'IN_ANALYSIS';
      bank.clock.after(DAY, () => {
        file.status =
          (bank.isOn(UNREADABLE) && 'INVALID_DOCUMENTATION') ||
          (bank.isOn(REJECTED) && 'REJECTED') ||
          'ENABLED';
      });
      bank.clock.after(2 * DAY, () => {
        file.isProven = file.status === 'ENABLED';
      });
    },
  },
});
