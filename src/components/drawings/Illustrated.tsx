import { useSyncExternalStore } from 'react';

import { awaitPictograms, findIllustration } from '@/theme/drawings/pictograms';

import { DrawingSpace } from './DrawingSpace';
import { SvgDocument } from './SvgDocument';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = Partial<SvgDocumentProps> & { name: string };

/** Draws an illustration, by default at its own size. Its space is reserved until the drawings are loaded. */
export function Illustrated({ name, width, height, ...rest }: Props) {
  const draw = useSyncExternalStore(awaitPictograms, () => findIllustration(name));
  if (draw === undefined) return <DrawingSpace width={width} height={height} />;
  if (draw === null) return null;
  const illustration = draw();
  return (
    <SvgDocument
      source={illustration.source}
      width={width ?? illustration.width}
      height={height ?? illustration.height}
      {...rest}
    />
  );
}
