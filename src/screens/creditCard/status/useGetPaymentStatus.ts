import { type Statement, type StatementStatus, statementStatus } from './statementStatus';

/** Where the statement stands. */
export const useGetPaymentStatus = (statement: Statement): StatementStatus => statementStatus(statement);
