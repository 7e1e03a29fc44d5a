/** Whether the wallet has taken a payment and the bank is still at work on it. */
export const isPaymentUnderWay = ({ status }: { status?: unknown }): boolean =>
  status === 'PENDING' || status === 'IN_PROCESS';
