import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { HitArea } from '@/components/buttons/HitArea';
import { Pressable } from '@/components/buttons/Pressable';
import { Zivu } from '@/components/drawings/Zivu';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { TextView } from './TextView';
import { useValuePress } from './useValuePress';

type Props = {
  label: string;
  value?: string | undefined;
  color?: string | undefined;
  labelFontSize?: number | undefined;
  valueFontSize?: number | undefined;
  /** Called with the value when it is pressed: on phones as soon as a finger touches it. */
  onPress?: ((value: string) => void) | undefined;
  didi?: DrawingName | undefined;
  /** What a press does, for a screen reader: "Compartir". */
  action?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A value under its name. New code takes `DetailRow`, unless the value needs the whole line. */
export function Detail({
  label,
  value = '',
  color,
  labelFontSize = FontSizes.fontSubTitle,
  valueFontSize = FontSizes.fontSubTitle,
  onPress,
  didi,
  action,
  style,
}: Props) {
  const press = useValuePress(onPress ? () => onPress(value) : noop);
  const text = <TextView medium text={value} size={valueFontSize} color={color} style={styles.value} />;
  return (
    <View style={style}>
      <TextView medium text={label} size={labelFontSize} color={color ?? Colors.warmGray} />
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[action, `${label}: ${value}`].filter(Boolean).join(' ')}
          hitSlop={12}
          style={styles.row}
          {...press}
        >
          <HitArea slop={12} />
          {text}
          <Zivu name={didi} size={18} stroke={Colors.black} />
        </Pressable>
      ) : (
        text
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Otherwise a browser wouldn't break a long number, which would run over the edge. */
  value: { flexShrink: 1, minWidth: 0 },
});
