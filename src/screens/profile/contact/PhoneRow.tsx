import { AppPicture } from '@/components';
import { openUrl } from '@/platform/open';

import { TileRow } from '../TileRow';

type Props = { phone: { label: string; value: string }; subtitle?: string };

/** A line of the bank or of somebody who works for it. A press dials it. */
export const PhoneRow = ({ phone: { label, value }, subtitle }: Props) => (
  <TileRow
    title={label}
    subtitle={subtitle}
    drawing={<AppPicture name="contactanos" size={24} />}
    onPress={() => void openUrl(`tel:${value}`)}
  />
);
