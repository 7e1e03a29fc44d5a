import type { EnumTypeChartSearch } from '@/constants/EnumCrypto';

/** The periods of the chart: the text of each chip, and the bank's code. */
export const chartPeriods = {
  '24 Horas': 'DAILY',
  '1 Semana': 'WEEKLY',
  '1 Mes': 'MONTHLY',
  '6 Meses': 'SEMESTLY',
  '1 Año': 'YEARLY',
} as const satisfies Record<string, EnumTypeChartSearch>;
