import { AppPicture } from '@/components';
import { openPhone } from '@/utils/openers';

import { TileRow } from '../TileRow';

type Props = { phone: string; subtitle?: string };

/** A row with a phone number. A press dials it. */
export const PhoneRow = ({ phone, subtitle }: Props) => (
  <TileRow
    title={phone}
    subtitle={subtitle}
    drawing={<AppPicture name="contactanos" size={24} />}
    onPress={() => void openPhone(phone)}
  />
);
