import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { Separator } from '@/components/layout/Separator';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  label?: string | undefined;
  text?: string | undefined;
  children?: ReactNode;
  /** A picture by name; a drawing by name when `showDidiComponent`. */
  didi?: DrawingName | PictureName | undefined;
  didiWidth?: number | undefined;
  didiHeight?: number | undefined;
  showDidiComponent?: boolean | undefined;
  onPress?: (() => void) | undefined;
  underlineFullWidth?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A value under its name, and a drawing at the right. New code takes `ListItem2`. */
export function ListItem({
  label,
  text,
  children,
  didi,
  didiWidth = 24,
  didiHeight = 24,
  showDidiComponent = false,
  onPress,
  underlineFullWidth = false,
  style,
}: Props) {
  const content = (
    <>
      <View style={styles.texts}>
        <TextView text={label} size={FontSizes.fontSubTitle} color={Colors.warmGray} />
        <TextView bold text={text} size={FontSizes.fontSubTitle} />
        {children}
      </View>
      {didi && showDidiComponent ? (
        <Zivu name={didi as DrawingName} size={didiWidth} color={Colors.mineShaft} />
      ) : null}
      {didi && !showDidiComponent ? (
        <AppPicture name={didi as PictureName} width={didiWidth} height={didiHeight} />
      ) : null}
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
