import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

import { BankBadge } from './BankBadge';
import { DrawingSpace } from './DrawingSpace';
import { FetchedSvg } from './FetchedSvg';
import { PictogramShapes } from './PictogramShapes';
import { usePictogram } from './usePictogram';

export type ZivuProps = {
  name?: DrawingName | undefined;
  /** The URL of an SVG document to draw instead. */
  uri?: string | undefined;
  color?: string | undefined;
  size?: number | undefined;
  width?: number | undefined;
  height?: number | undefined;
  stroke?: string | undefined;
  /** The colour of a fetched document, or of the solid version of an outlined drawing (the star of a favourite). */
  fill?: string | undefined;
  /** Fallback for `color`, `size` and `stroke`. Doesn't change the layout. */
  style?: { color?: string; fontSize?: number; stroke?: string } | undefined;
  /** What a screen reader says. Without it the drawing is decoration. */
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
};

/** A small drawing, by its name. New code takes this one, not `AppPicture`. */
export function Zivu({ uri, name, ...props }: ZivuProps) {
  if (uri) return <FetchedDrawing uri={uri} {...props} />;
  return name ? <NamedDrawing name={name} {...props} /> : null;
}

function FetchedDrawing({
  uri,
  color,
  size,
  width,
  height,
  fill,
  style,
  accessibilityLabel,
  testID,
}: ZivuProps & { uri: string }) {
  const square = size ?? style?.fontSize ?? 18;
  return (
    <FetchedSvg
      uri={uri}
      styled
      tint={fill ?? color ?? style?.color ?? Colors.warmGray}
      width={width ?? square}
      height={height ?? square}
      label={accessibilityLabel}
      testID={testID}
    />
  );
}

function NamedDrawing({
  name,
  color,
  size,
  width = 18,
  height = 18,
  stroke,
  fill,
  style,
  accessibilityLabel: label,
  testID,
}: ZivuProps & { name: DrawingName }) {
  const pictogram = usePictogram('names', name);
  const square = size ?? style?.fontSize;
  const room = { width: square ?? width, height: square ?? height };
  const [, bank] = /^banco([A-Z]+)$/.exec(name) ?? [];
  if (bank)
    return <BankBadge code={bank} size={Math.min(room.width, room.height)} label={label} testID={testID} />;
  if (!pictogram) return <DrawingSpace {...room} />;
  const solid = fill && pictogram.filled;
  const line = stroke ?? style?.stroke ?? color ?? style?.color ?? Colors.warmGray;
  return (
    <PictogramShapes
      {...room}
      box={pictogram.box}
      shapes={solid ? [{ d: solid }] : pictogram.shapes}
      tint={(solid && fill) || (pictogram.color ? Colors[pictogram.color] : line)}
      label={label}
      testID={testID}
    />
  );
}
