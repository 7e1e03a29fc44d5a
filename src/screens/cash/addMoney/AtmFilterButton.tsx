import { StyleSheet } from 'react-native';

import { AppPicture, TextView, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  active?: boolean;
  /** A picture's name. */
  didi: PictureName;
  textButton: string;
  onPress: () => void;
};

/** A radio button with a picture. */
export const AtmFilterButton = ({ active = false, didi, textButton, onPress }: Props) => (
  <Touchable
    role="radio"
    aria-checked={active}
    onPress={onPress}
    style={[styles.button, active && styles.active]}
  >
    <AppPicture name={didi} size={24} />
    <TextView medium align="center" size={FontSizes.fontMin} color={Colors.mineShaft} text={textButton} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.borderGray,
    borderRadius: 8,
  },
  active: { borderColor: Colors.newGreen },
});
