import { StyleSheet, View } from 'react-native';

import { AppPicture, InitialCharactersCircle } from '@/components';
import { Colors } from '@/theme/Colors';

/** The initials of a phone's owner, or a picture of a phone if the owner has no name. */
export const PhoneOwnerBadge = ({ owner }: { owner: string | undefined }) =>
  owner ? (
    <InitialCharactersCircle name={owner} />
  ) : (
    <View style={styles.tile}>
      <AppPicture name="tecno" tintColor={Colors.mineShaft} />
    </View>
  );

const styles = StyleSheet.create({
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.borderGrey,
  },
});
