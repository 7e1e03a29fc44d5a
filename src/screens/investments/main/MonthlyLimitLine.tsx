import { TextView } from '@/components';
import type { MepSettings } from '@/services/DollarMepService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { writeMonthlyLimit } from './writeMonthlyLimit';

/** How much the customer may still buy this month. */
export const MonthlyLimitLine = ({ settings }: { settings: MepSettings }) => (
  <TextView
    align="center"
    size={FontSizes.eight}
    color={Colors.white}
    text={writeMonthlyLimit(settings)}
    style={{ paddingBottom: 12 }}
  />
);
