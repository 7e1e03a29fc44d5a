import type { SvgDocumentProps } from './SvgDocument.types';

/** Draws an SVG document from its source text. As an `<img>`, it can neither run scripts nor load anything. */
export function SvgDocument({
  source,
  width,
  height,
  tint,
  label = '',
  testID,
}: SvgDocumentProps & { source: string }) {
  const tinted = tint ? source.replace('<svg', `<svg color="${tint}"`) : source;
  return (
    <img
      src={`data:image/svg+xml,${encodeURIComponent(tinted)}`}
      alt={label}
      decoding="sync"
      draggable={false}
      data-testid={testID}
      style={{ width, height, flexShrink: 0 }}
    />
  );
}
