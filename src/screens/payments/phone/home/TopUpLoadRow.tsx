import { StyleSheet } from 'react-native';

import { BodyText, ListItem2 } from '@/components';
import type { PhoneTopUpLoad } from '@/services/TelephonyRefillService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { PhoneOwnerBadge } from '../PhoneOwnerBadge';

/** A row for a past top-up: the phone's owner or number, the date and the amount. */
export const TopUpLoadRow = ({ load }: { load: PhoneTopUpLoad }) => (
  <ListItem2
    underline
    left={<PhoneOwnerBadge owner={load.phoneOwnerFullName} />}
    title={load.phoneOwnerFullName || load.phoneNumber}
    subtitle={Formatter.date(load.created)}
    subtitleStyle={styles.date}
    right={<BodyText medium text={Formatter.currency(load.amount)} />}
  />
);

const styles = StyleSheet.create({
  date: { fontSize: FontSizes.fontMin, color: Colors.newGray },
});
