import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Separator } from '@/components/layout/Separator';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

export type ListItem2Props = {
  title?: ReactNode;
  subtitle?: string | undefined;
  subtitleRight?: string | undefined;
  left?: ReactNode;
  right?: ReactNode;
  rightStyle?: StyleProp<ViewStyle>;
  chevron?: boolean | undefined;
  /** The same as `chevron`. */
  didiRight?: boolean | undefined;
  /** A small badge after the title. */
  greenLabel?: string | undefined;
  /** Shown after the title. */
  labelTitle?: ReactNode;
  /** Shown under the subtitle. */
  additionalData?: ReactNode;
  onPress?: (() => void) | undefined;
  disabled?: boolean | undefined;
  underline?: boolean | undefined;
  /** Cuts the title to this many lines. */
  lines?: number | undefined;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  subtitleRightStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
};

/** The row of every list and menu. New code takes this one, not `ListItem`. */
export function ListItem2({
  title,
  subtitle,
  subtitleRight,
  left,
  right,
  rightStyle,
  chevron = false,
  didiRight = false,
  greenLabel,
  labelTitle,
  additionalData,
  onPress = noop,
  disabled = false,
  underline = false,
  lines,
  style,
  titleStyle,
  subtitleStyle,
  subtitleRightStyle,
  underlineStyle,
  textContainerStyle,
  accessibilityLabel,
  testID,
}: ListItem2Props) {
  const largeLetters = useLargeLetters();
  const color = disabled ? Colors.grayAlto : Colors.mineShaft;
  const small = { size: FontSizes.fontSubTitle, color };

  const name =
    typeof title === 'string' || typeof title === 'number' ? (
      <TextView
        semiBold
        text={title}
        lines={lines}
        {...small}
        style={[styles.text, titleStyle]}
        testID={testID && `${testID}.title`}
      />
    ) : (
      title
    );
  const badge = greenLabel ? (
    <View style={styles.badge}>
      <TextView text={greenLabel} size={FontSizes.ten} color={Colors.dodgerBlue} />
    </View>
  ) : null;
  const below = subtitle ? (
    <TextView text={subtitle} {...small} style={[styles.text, subtitleStyle]} />
  ) : null;
  const belowRight = subtitleRight ? (
    <TextView text={subtitleRight} {...small} style={[styles.text, subtitleRightStyle]} />
  ) : null;

  // Adds wrapping views only where they are needed, because long lists consist of these rows.
  const words = (
    <>
      <View style={[styles.texts, largeLetters && styles.large, textContainerStyle]}>
        {labelTitle || badge ? (
          <View style={styles.line}>
            {name}
            {labelTitle}
            {badge}
          </View>
        ) : (
          name
        )}
        {below && belowRight ? (
          <View style={[styles.line, styles.apart]}>
            {below}
            {belowRight}
          </View>
        ) : (
          (below ?? belowRight)
        )}
        {additionalData}
      </View>
      {right ? <View style={rightStyle}>{right}</View> : null}
    </>
  );
  const middle = largeLetters ? <View style={styles.wrapping}>{words}</View> : words;
  const content = (
    <>
      {left}
      {middle}
      {chevron || didiRight ? <AppPicture name="right" size={24} tintColor={color} /> : null}
    </>
  );

  return (
    <>
      {onPress === noop ? (
        <View style={[styles.row, style]} testID={testID}>
          {content}
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          disabled={disabled}
          onPress={onPress}
          style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
          testID={testID}
        >
          {content}
        </Pressable>
      )}
      {underline ? <Separator style={underlineStyle} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
  },
  pressed: { backgroundColor: Colors.inputBackgroundGray },
  /** Moves `right` to a second line, still at the right edge, if it doesn't fit beside the texts. */
  wrapping: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
  texts: { flex: 1 },
  large: { minWidth: '60%' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  apart: { justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.transparentBlue,
  },
});
