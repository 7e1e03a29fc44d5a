import type { LoanBound, LoanSimulation } from '@/services/LoanService.types';

/** The terms that the customer chooses. `bound` says in how many installments. */
export type LoanTerms = { amount: number; bound: LoanBound };

/** The bank's simulation with the terms that it was made for: only those can be confirmed. */
export type SimulatedLoan = LoanTerms & { simulation: LoanSimulation };
