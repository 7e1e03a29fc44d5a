import { Colors } from '@/theme/Colors';

import { FetchedSvg } from './FetchedSvg';
import { Illustrated } from './Illustrated';
import type { Length } from './SvgDocument.types';

export type ImageProps = {
  name?: string | undefined;
  /** The URL of an SVG document to draw instead. */
  uri?: string | undefined;
  color?: string | undefined;
  width?: Length | undefined;
  height?: Length | undefined;
  /** What a screen reader says. Without it the illustration is decoration. */
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
};

/** The illustrations of the investor profiles and the crypto notes, by name. An unknown name draws nothing. */
export function Image({
  name,
  uri,
  color = Colors.warmGray,
  width = 100,
  height = 100,
  accessibilityLabel: label,
  testID,
}: ImageProps) {
  const drawing = { width, height, tint: color, label, testID };
  if (uri) return <FetchedSvg uri={uri} {...drawing} />;
  return name ? <Illustrated name={name} {...drawing} /> : null;
}
