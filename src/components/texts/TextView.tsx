import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { hideText } from './hideText';
import { lineHeightOf } from './lineHeightOf';
import { mostEnlarged } from './mostEnlarged';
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

/** Whether a font size is already easy to read: the system's text size enlarges it less. */
const isLarge = (size: number) => size >= FontSizes.fontTitle;

/** A text longer than this is a sentence, not a label on two lines. */
const SENTENCE = 40;

/** Whether the screen is so narrow that line breaks made for a usual phone would leave single words on a line. */
function isTight(): boolean {
  const { width, fontScale } = Dimensions.get('window');
  return width / fontScale < 375;
}

/** Whether a line is wider than the screen, so that its last word would stand alone on the next one. */
function isTooLong(lines: string, size: number): boolean {
  const { width, fontScale } = Dimensions.get('window');
  const letter = 0.6 * size * (isLarge(size) ? Math.min(fontScale, mostEnlarged) : fontScale);
  return lines.split('\n').some((line) => line.trim().length * letter > width - 32);
}

function inLines(text: string | number, size: number) {
  if (typeof text !== 'string' || !text.includes('\n')) return text;
  const lines = text.replace(/\n +/g, '\n'); // a space at its start would move a line to the side
  if (/:\s*\n/.test(text)) return lines; // a list keeps its rows
  const isSentence = lines.length > SENTENCE && isTight();
  if (!isSentence && !isTooLong(lines, size)) return lines;
  // Joins lines that break within a phrase: before a small letter, or after a word like "de" ("Tarjeta de \nDébito").
  return lines.replace(/ *\n(?=[“a-záéíóúñ])/g, ' ').replace(/( (?:de|en|la|las|por|tu|una)) *\n/g, '$1 ');
}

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
