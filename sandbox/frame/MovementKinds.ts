/** The kinds of movements: code, category in the monthly analysis, and icon in the list. */
export const MovementKinds = {
  transferIn: { code: '201', category: 'Transferencias Entrantes', drawing: 'incomingTransfer' },
  transferOut: { code: '202', category: 'Transferencias Salientes', drawing: 'outgoingTransfer' },
  purchase: { code: '301', category: 'Compras', drawing: 'shopping' },
  withdrawal: { code: '302', category: 'Retiro de dinero', drawing: 'extractMoney' },
  payment: { code: '303', category: 'Pagos y Recargas', drawing: 'payments' },
  transport: { code: '304', category: 'Pagos y Recargas', drawing: 'loadSUBEcard' },
  phone: { code: '305', category: 'Pagos y Recargas', drawing: 'rechargeMobileCredit' },
  investment: { code: '401', category: 'Inversiones', drawing: 'investiment' },
  deposit: { code: '101', category: 'Ingreso de dinero', drawing: 'depositMoney' },
  credit: { code: '901', category: 'Genérico Positivo', drawing: 'positiveGeneric' },
  debit: { code: '902', category: 'Genérico Negativo', drawing: 'negativeGeneric' },
} as const;
