import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { hideText } from './hideText';
import { inLines } from './inLines';
import { lineHeightOf } from './lineHeightOf';
import { isLarge, mostEnlarged } from './mostEnlarged';
import { spokenAs } from './spokenAs';
import { spokenSign } from './spokenSign';
import { usePressableText } from './usePressableText';

export type TextViewProps = Omit<TextProps, 'onPress' | 'numberOfLines'> & {
  /** The text to show. Default: the children. */
  text?: string | number | undefined;
  /** Whether to mask the content, for amounts that the customer has hidden. */
  hidden?: boolean | undefined;
  font?: keyof typeof Font | undefined;
  bold?: boolean | undefined;
  medium?: boolean | undefined;
  semiBold?: boolean | undefined;
  light?: boolean | undefined;
  size?: number | undefined;
  color?: string | undefined;
  align?: 'left' | 'right' | 'center' | 'justify' | undefined;
  backgroundColor?: string | undefined;
  /** Cuts the text to this many lines. */
  lines?: number | undefined;
  onPress?: (() => void) | undefined;
};

function masked(content: ReactNode): ReactNode {
  if (typeof content === 'string' || typeof content === 'number') return hideText(content);
  return Array.isArray(content) ? content.map(masked) : content;
}

/** The base of every text. Prefer its usual styles: `Heading`, `Title`, `BodyText` and `SecondLine`. */
export function TextView({
  text = '',
  children,
  hidden = false,
  font = 'regular',
  bold = false,
  medium = false,
  semiBold = false,
  light = false,
  size = FontSizes.fontBigMedium,
  color = Colors.black,
  align = 'left',
  backgroundColor,
  lines,
  onPress,
  style,
  ...rest
}: TextViewProps) {
  const press = usePressableText(onPress);
  const weight = (bold && 'bold') || (medium && 'medium') || (semiBold && 'semiBold') || (light && 'light');
  const { fontSize } = (style && StyleSheet.flatten(style)) || {};
  const written = fontSize ?? size;
  const look: TextStyle = {
    fontFamily: Font[weight || font],
    fontSize: size,
    lineHeight: lineHeightOf(written),
    color,
    textAlign: align,
    backgroundColor,
    includeFontPadding: false,
  };
  const plain = text === '' ? children : inLines(text, written);
  const content = hidden ? masked(plain) : plain;
  return (
    <Text
      maxFontSizeMultiplier={isLarge(written) ? mostEnlarged : undefined}
      {...(!onPress && spokenSign(text))}
      {...press}
      {...rest}
      {...(hidden && spokenAs(getText('spoken.hidden')))}
      numberOfLines={lines}
      style={[look, style, press?.style]}
    >
      {content}
    </Text>
  );
}
