import { illustrations } from '@/theme/drawings/illustrations/illustrations';

import { SvgDocument } from './SvgDocument';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = Partial<SvgDocumentProps> & { name: string };

const isDrawn = (name: string): name is keyof typeof illustrations => Object.hasOwn(illustrations, name);

/** Draws an illustration, at its own size if none is given. A file of its own, since it brings them all. */
export default function Illustrated({ name, width, height, ...rest }: Props) {
  if (!isDrawn(name)) return null;
  const illustration = illustrations[name]();
  return (
    <SvgDocument
      source={illustration.source}
      width={width ?? illustration.width}
      height={height ?? illustration.height}
      {...rest}
    />
  );
}
