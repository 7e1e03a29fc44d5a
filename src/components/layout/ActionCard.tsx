import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Title } from '@/components/texts/Title';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: (() => void) | undefined;
  /** Label of a second button, in the lower corner. */
  action?: string | undefined;
  onPressAction?: (() => void) | undefined;
  dots?: boolean | undefined;
  onPressDots?: (() => void) | undefined;
};

/** A card that can be pressed as a whole, with one more action and a menu in its corners. Only older pages show it. */
export function ActionCard({
  children,
  style,
  onPress = noop,
  action,
  onPressAction = noop,
  dots = true,
  onPressDots = noop,
}: Props) {
  const large = useLargeLetters();
  return (
    <View style={[styles.card, style]}>
      <Touchable
        disabled={onPress === noop}
        onPress={onPress}
        style={[styles.body, dots && { paddingRight: 40 }]}
      >
        {children}
      </Touchable>
      {action ? (
        <Touchable
          hitSlop={8}
          onPress={onPressAction}
          style={[styles.action, large ? styles.below : styles.corner]}
        >
          <Title color={Colors.dodgerBlue} text={action} />
        </Touchable>
      ) : null}
      {dots ? (
        <Touchable accessibilityLabel={getText('more')} hitSlop={8} onPress={onPressDots} style={styles.dots}>
          <Zivu name="dots-vertical" size={24} color={Colors.darkGray} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 4,
    elevation: 2,
    shadowColor: Colors.mineShaft,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 2,
    backgroundColor: Colors.gray7,
  },
  body: { padding: 16 },
  action: { alignSelf: 'flex-end' },
  corner: { position: 'absolute', right: 16, bottom: 16 },
  below: { marginHorizontal: 16, marginBottom: 16 },
  dots: { position: 'absolute', right: 8, top: 12 },
});
