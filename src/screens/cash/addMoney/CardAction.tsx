import { StyleSheet } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = {
  picture: PictureName;
  label: string;
  /** What is copied or shared. Screen readers read it after the label, which several buttons have in common. */
  about: string;
  onPress: () => void;
};

export const CardAction = ({ picture, label, about, onPress }: Props) => (
  <Touchable accessibilityLabel={`${label} ${about}`} onPress={onPress} style={styles.action}>
    <AppPicture name={picture} size={20} tintColor={Colors.dodgerBlue} />
    <BodyText medium color={Colors.dodgerBlue} text={label} />
  </Touchable>
);

const styles = StyleSheet.create({
  action: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
