import type { MepTenure } from '@/services/DollarMepService.types';

import { groupTenures } from './groupTenures';

const tenure = (status: string, creditAvailableDate: string) =>
  ({ status, creditAvailableDate }) as MepTenure;

test('holdings are grouped by status, pending ones are sorted by date, and an unknown status shows nothing', () => {
  const sections = groupTenures([
    tenure('PENDING', '2024-05-10'),
    tenure('SELL_AVAILABLE', '2024-04-30'),
    tenure('SOLD', '2024-04-01'),
    tenure('PENDING', '2024-05-01'),
    tenure('SELL_AVAILABLE', '2024-04-02'),
  ]);
  expect(sections.map(({ data }) => data.map(({ creditAvailableDate }) => creditAvailableDate))).toEqual([
    ['2024-05-01', '2024-05-10'],
    ['2024-04-30', '2024-04-02'],
    [],
  ]);
});
