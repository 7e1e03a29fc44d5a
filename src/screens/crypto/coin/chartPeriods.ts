import type { EnumTypeChartSearch } from '@/constants/EnumCrypto';

/** How far back the chart goes, by the words on its chips. */
export const chartPeriods = {
  '24 Horas': 'DAILY',
  '1 Semana': 'WEEKLY',
  '1 Mes': 'MONTHLY',
  '6 Meses': 'SEMESTLY',
  '1 Año': 'YEARLY',
} as const satisfies Record<string, EnumTypeChartSearch>;
