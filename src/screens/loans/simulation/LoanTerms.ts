import type { LoanBound, LoanSimulation } from '@/services/LoanService.types';

/** What the customer asks for. */
export type LoanTerms = { amount: number; bound: LoanBound };

/** What the bank has worked out, with the terms that it goes by: those are what can be confirmed. */
export type SimulatedLoan = LoanTerms & { simulation: LoanSimulation };
