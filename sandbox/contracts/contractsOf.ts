import { creditCards } from '../areas/creditCards.ts';
import { crypto } from '../areas/crypto.ts';
import { debitCards } from '../areas/debitCards.ts';
import { investmentAccount } from '../areas/investmentAccount.ts';
import { loans } from '../areas/loans.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import type { Debt } from '../loans/Debt.ts';

export type Contract = {
  id: number;
  docType: string;
  title: string;
  /** Whether the app lists the contract in the digital folder, apart from the others. */
  isInFolder?: boolean;
};

/** Returns the contracts that a customer has accepted: those of all products that they have. */
export function contractsOf(bank: Bank, customer: Customer): Contract[] {
  const accepted: [condition: boolean, contract: Contract][] = [
    [true, { id: 5001, docType: 'OPENING_SAVINGS_ACCOUNT', title: 'Apertura de caja de ahorro' }],
    [true, { id: 5002, docType: 'PRICING_SAVINGS_ACCOUNT', title: 'Anexo de precios de caja de ahorro' }],
    [true, { id: 5003, docType: 'RENAPER', title: 'Consentimiento para validar identidad' }],
    [
      debitCards.of(bank)(customer).length > 0,
      { id: 5004, docType: 'DEBIT_CARD_REQUEST', title: 'Solicitud de tarjeta de débito' },
    ],
    [
      creditCards.of(bank)(customer).length > 0,
      { id: 5005, docType: 'CREDIT_CARD_REQUEST', title: 'Solicitud de tarjeta de crédito' },
    ],
    [
      investmentAccount.of(bank)(customer).accountNumber !== undefined,
      { id: 5006, docType: 'DOLLAR_MEP_ACCOUNT', title: 'Apertura de cuenta inversión' },
    ],
    [
      crypto.of(bank)(customer).hasSigned,
      { id: 701, docType: 'CRYPTO_REQUEST', title: 'Alta de cuenta cripto', isInFolder: true },
    ],
  ];
  return [
    ...accepted.filter(([isTheirs]) => isTheirs).map(([, contract]) => contract),
    ...loans.of(bank)(customer).map(requestOf),
  ];
}

const requestOf = ({ loanId, module, start }: Debt): Contract =>
  module === 'REFINANCING'
    ? {
        id: loanId,
        docType: 'REFINANCING_REQUEST',
        isInFolder: true,
        title: `Solicitud de refinanciación_${start} 12:00:00`,
      }
    : { id: loanId, docType: 'LOAN_REQUEST', title: `Solicitud de préstamo ${loanId}` };
