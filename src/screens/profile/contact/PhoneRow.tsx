import { AppPicture } from '@/components';
import { openPhone } from '@/utils/openers';

import { TileRow } from '../TileRow';

type Props = { phone: string; subtitle?: string };

/** A line of the bank or of somebody who works for it. A press dials it. */
export const PhoneRow = ({ phone, subtitle }: Props) => (
  <TileRow
    title={phone}
    subtitle={subtitle}
    drawing={<AppPicture name="contactanos" size={24} />}
    onPress={() => void openPhone(phone)}
  />
);
