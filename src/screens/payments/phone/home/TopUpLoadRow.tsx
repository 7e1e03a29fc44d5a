import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, InitialCharactersCircle, ListItem2 } from '@/components';
import type { PhoneTopUpLoad } from '@/services/TelephonyRefillService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

/** A row for a past top-up: the phone's owner or number, the date and the amount. */
export const TopUpLoadRow = ({ load }: { load: PhoneTopUpLoad }) => (
  <ListItem2
    underline
    left={
      load.phoneOwnerFullName ? <InitialCharactersCircle name={load.phoneOwnerFullName} /> : <PhoneTile />
    }
    title={load.phoneOwnerFullName || load.phoneNumber}
    subtitle={Formatter.date(load.created)}
    subtitleStyle={styles.date}
    right={<BodyText medium text={Formatter.currency(load.amount)} />}
  />
);

const PhoneTile = () => (
  <View style={styles.tile}>
    <AppPicture name="tecno" tintColor={Colors.mineShaft} />
  </View>
);

const styles = StyleSheet.create({
  date: { fontSize: FontSizes.fontMin, color: Colors.newGray },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.borderGrey,
  },
});
