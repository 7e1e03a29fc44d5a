import { StyleSheet, View } from 'react-native';

import { BodyText, MyModal, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';

import { GENDERS } from './genders';

type Props = {
  visible: boolean;
  onPress: (gender: (typeof GENDERS)[number]) => void;
  onCancel: () => void;
};

export const GenderModal = ({ visible, onPress, onCancel }: Props) => (
  <MyModal visible={visible} handleCancel={onCancel} testID="GenderModal">
    <View>
      {GENDERS.map((gender) => (
        <Touchable key={gender.value} onPress={() => onPress(gender)} style={styles.row}>
          <BodyText text={gender.title} />
        </Touchable>
      ))}
    </View>
  </MyModal>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
});
