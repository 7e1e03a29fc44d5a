import type { BankAccount } from '../../src/services/SavingAccountService.types.ts';
import { area } from '../frame/area.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents } from '../frame/money.ts';

/** The customer's savings accounts. */
export const accounts = area({
  routes: {
    'GET api/v1/account/products': ({ bank, customer }) => bank.ledger.of(customer.username).map(asProduct),
    'GET api/v1/alias': ({ bank, customer, query }) => {
      const { alias } = bank.ledger.find({ owner: customer.username, cbu: query.cbu });
      return { alias };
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
  operationTypeDescription:
    account.currency === 'ARS' ? 'Caja de ahorro en pesos' : 'Caja de ahorro en dólares',
  module: 'CA',
  operationType: account.currency === 'ARS' ? '1' : '2',
  status: account.status,
  subAccount: account.subAccount,
  token: account.token,
});
