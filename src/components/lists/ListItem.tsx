import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Separator } from '@/components/layout/Separator';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  label?: string | undefined;
  text?: string | undefined;
  children?: ReactNode;
  didi?: PictureName | undefined;
  didiWidth?: number | undefined;
  didiHeight?: number | undefined;
  onPress?: (() => void) | undefined;
  underlineFullWidth?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A row with a value under its name, and a picture at the right. New code takes `ListItem2`. */
export function ListItem({
  label,
  text,
  children,
  didi,
  didiWidth = 24,
  didiHeight = 24,
  onPress,
  underlineFullWidth = false,
  style,
}: Props) {
  const content = (
    <>
      <View style={styles.texts}>
        <BodyText text={label} color={Colors.warmGray} />
        <TextView bold text={text} size={FontSizes.fontSubTitle} />
        {children}
      </View>
      {didi ? <AppPicture name={didi} width={didiWidth} height={didiHeight} /> : null}
    </>
  );
  const look = [styles.row, style];
  return (
    <>
      {onPress ? (
        <Touchable onPress={onPress} style={look}>
          {content}
        </Touchable>
      ) : (
        <View style={look}>{content}</View>
      )}
      <Separator fullWidth={underlineFullWidth} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
});
