import type { DocumentationStatus } from '../../src/services/DocInAppService.types.ts';
import { area } from '../frame/area.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

/** How long the bank takes to look at what was sent. */
const DAY = 86_400_000;

/** Where the documents stand that the bank asked for. */
export const submissions = area<PerCustomer<{ status: DocumentationStatus['status'] }>>({
  start: perCustomer(() => ({ status: 'EMPTY' })),
  routes: {
    'GET api/v1/submissions': ({ customer, query }, of): DocumentationStatus => {
      const { status } = of(customer);
      const isWanted = status === 'EMPTY' || status === 'INVALID_DOCUMENTATION';
      return { status, action: isWanted ? 'REQUIERE_INFORMACION' : '', formType: query.formType ?? '' };
    },
    'POST api/v1/submissions': (call, of) => {
      const { answers } = call.body<{ answers: object[] }>();
      const file = of(call.customer);
      if (!answers?.length) throw new Refusal(400, 'BAD_REQUEST');
      if (file.status === 'IN_ANALYSIS' || file.status === 'ENABLED') throw new Refusal(409, 'ALREADY_SENT');
      file.status = 'IN_ANALYSIS';
      call.bank.clock.after(DAY, () => {
        file.status = 'ENABLED';
      });
    },
  },
});
