import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CardGenericWidth } from '@/constants/Constants';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = {
  children?: ReactNode;
  backgroundColor?: string;
  styles?: StyleProp<ViewStyle>;
  cardSize?: { width: number; height: number };
  disabledTouch?: boolean;
  /** Opacity of the card while it is pressed. */
  touchOpacity?: number;
  onPressCard?: () => void;
  /** Says what a press does, for screen readers. Default: the texts on the card. */
  accessibilityLabel?: string;
};

/** A raised card of a fixed size that can be pressed. */
export function CardComponent({
  children,
  backgroundColor = Colors.white,
  styles: ownStyle,
  cardSize = CardGenericWidth,
  disabledTouch = false,
  touchOpacity = 0.2,
  onPressCard = noop,
  accessibilityLabel,
}: Props) {
  const look = [styles.card, { backgroundColor, borderColor: backgroundColor }, ownStyle, cardSize];
  if (disabledTouch) return <View style={look}>{children}</View>;
  return (
    <View style={look}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPressCard}
        style={({ pressed }) => [styles.fill, pressed && { opacity: touchOpacity }]}
      >
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    borderWidth: 1,
    borderRadius: 10,
    elevation: 4,
    shadowColor: Colors.grayAlto,
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
  },
});
