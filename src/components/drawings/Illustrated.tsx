import { illustrations } from '@/theme/drawings/illustrations/illustrations';

import { SvgDocument } from './SvgDocument';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = Partial<SvgDocumentProps> & { name: string };

/** Draws an illustration, at its own size if none is given. A file of its own, since it brings them all. */
export default function Illustrated({ name, width, height, ...rest }: Props) {
  const illustration = Object.hasOwn(illustrations, name) ? illustrations[name]?.() : undefined;
  if (!illustration) return null;
  return (
    <SvgDocument
      source={illustration.source}
      width={width ?? illustration.width}
      height={height ?? illustration.height}
      {...rest}
    />
  );
}
