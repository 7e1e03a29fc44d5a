import type { TextKey } from '@/i18n/getText';

/** The bank's categories of movements, by the names that its calls expect. */
export const AdiCategory = {
  TRANSFERENCIAS_ENTRANTES: 'Transferencias Entrantes',
  TRANSFERENCIAS_SALIENTES: 'Transferencias Salientes',
  GENERICO_POSITIVO: 'Genérico Positivo',
  GENERICO_NEGATIVO: 'Genérico Negativo',
  COMPRAS: 'Compras',
  RETIRO_DE_DINERO: 'Retiro de dinero',
  PAGOS_Y_RECARGAS: 'Pagos y Recargas',
  INVERSIONES: 'Inversiones',
  INGRESO_DE_DINERO: 'Ingreso de dinero',
} as const;
export type AdiCategory = (typeof AdiCategory)[keyof typeof AdiCategory];

/** The filters that customers can choose. Some combine two of the bank's categories. */
export const CATEGORY_CHOICES = [
  {
    title: 'adiSearchComponent.transfers',
    categories: [AdiCategory.TRANSFERENCIAS_SALIENTES, AdiCategory.TRANSFERENCIAS_ENTRANTES],
  },
  { title: 'adiSearchComponent.shop', categories: [AdiCategory.COMPRAS] },
  { title: 'adiSearchComponent.payments', categories: [AdiCategory.PAGOS_Y_RECARGAS] },
  { title: 'adiSearchComponent.investments', categories: [AdiCategory.INVERSIONES] },
  { title: 'adiSearchComponent.moneyIncome', categories: [AdiCategory.INGRESO_DE_DINERO] },
  { title: 'adiSearchComponent.moneyWithdraw', categories: [AdiCategory.RETIRO_DE_DINERO] },
  {
    title: 'adiSearchComponent.others',
    categories: [AdiCategory.GENERICO_POSITIVO, AdiCategory.GENERICO_NEGATIVO],
  },
] as const satisfies readonly CategoryChoice[];

export type CategoryChoice = { title: TextKey; categories: readonly AdiCategory[] };
