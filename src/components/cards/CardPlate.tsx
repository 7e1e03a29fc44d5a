import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { SvgDocument } from '@/components/drawings/SvgDocument';
import { Colors } from '@/theme/Colors';
import type { Illustration } from '@/theme/drawings/Illustration';
import { noop } from '@/utils/noop';

type Props = {
  /** `undefined` leaves the card white. */
  face: Illustration | undefined;
  children?: ReactNode;
  /** Without it, or with `noop`, the card is no button. */
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
};

/** A bank card with a drawn background, which grows with the text on it. */
export function CardPlate({ face, children, onPress, style, imageStyle }: Props) {
  const content = (
    <>
      <View style={[StyleSheet.absoluteFill, styles.picture, imageStyle]}>
        {face ? <SvgDocument source={face.source} width="100%" height="100%" /> : null}
      </View>
      {children}
    </>
  );
  const look = [styles.card, style];
  if (!onPress || onPress === noop) return <View style={look}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={look}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: 8,
    backgroundColor: Colors.white,
    elevation: 4,
    shadowColor: Colors.mineShaft,
    shadowOpacity: 1,
    shadowOffset: { width: 2, height: 2 },
    shadowRadius: 2,
  },
  picture: { borderRadius: 8, overflow: 'hidden' },
});
