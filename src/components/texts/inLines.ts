import { Dimensions } from 'react-native';

import { isLarge, mostEnlarged } from './mostEnlarged';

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

/** Returns a text without the line breaks that would leave single words on a line of this screen. */
export function inLines(text: string | number, size: number) {
  if (typeof text !== 'string' || !text.includes('\n')) return text;
  const lines = text.replace(/\n +/g, '\n'); // a space at its start would move a line to the side
  if (/:\s*\n/.test(text)) return lines; // a list keeps its rows
  const isSentence = lines.length > SENTENCE && isTight();
  if (!isSentence && !isTooLong(lines, size)) return lines;
  // Joins lines that break within a phrase: before a small letter, or after a word like "de" ("Tarjeta de \nDébito").
  return lines.replace(/ *\n(?=[“a-záéíóúñ])/g, ' ').replace(/( (?:de|en|la|las|por|tu|una)) *\n/g, '$1 ');
}
