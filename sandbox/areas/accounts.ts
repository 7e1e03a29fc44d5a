import type { BankAccount } from '../../src/services/SavingAccountService.types.ts';
import { area } from '../frame/area.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents } from '../frame/money.ts';

const NAMES = { ARS: 'pesos', USD: 'dólares', EUR: 'euros' };

/** The customer's savings accounts. */
export const accounts = area({
  routes: {
    'GET api/v1/account/products': ({ bank, customer }) => bank.ledger.of(customer.username).map(asProduct),
    'GET api/v1/alias': ({ bank, customer, query }) => {
      const { alias } = bank.ledger.find({ owner: customer.username, cbu: query.cbu });
      return { alias };
    },
    'POST api/v1/account/unsubscribe': ({ bank, customer }) => {
      bank.outbox.send({
        customer: customer.username,
        channel: 'EMAIL',
        subject: 'Recibimos tu pedido de baja',
        text: 'Una persona del banco te va a escribir por el chat para cerrar tus cajas de ahorro.',
      });
    },
    'GET api/v1/saving-account/paid-account/rate': () => ({ rate: 32.5 }),
  },
});

const asProduct = (account: Account): BankAccount => ({
  account: account.number,
  availableBalance: fromCents(account.balance),
  branch: account.branch,
  cbu: account.cbu,
  company: '1',
  countableBalance: fromCents(account.balance),
  currency: account.currency,
  endDate: '',
  moduleDescription: 'Caja de ahorro',
  operationTypeDescription: `Caja de ahorro en ${NAMES[account.currency]}`,
  module: 'CA',
  operationType: account.subAccount,
  status: account.status,
  subAccount: account.subAccount,
  token: account.token,
});
