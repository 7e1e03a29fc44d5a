import { useState } from 'react';

import { type Statement, type StatementStatus, statementStatus } from './statementStatus';

/** Where the statement stood when its owner was first shown: a payment made meanwhile needs a fresh one. */
export function useGetPaymentStatus(statement: Statement): StatementStatus {
  const [status] = useState(() => statementStatus(statement));
  return status;
}
