import { lazy, Suspense } from 'react';

import { loadDrawings } from '@/theme/drawings/loadDrawings';

import { DrawingSpace } from './DrawingSpace';
import type { SvgDocumentProps } from './SvgDocument.types';

const Illustrated = lazy(async () => {
  // Some illustrations hold small drawings.
  const [illustrated] = await Promise.all([import('./Illustrated'), loadDrawings()]);
  return illustrated;
});

/** An illustration by name. They are loaded when the first one is drawn; until then its room stays free. */
export function LazyIllustration(props: Partial<SvgDocumentProps> & { name: string }) {
  return (
    <Suspense fallback={<DrawingSpace width={props.width} height={props.height} />}>
      <Illustrated {...props} />
    </Suspense>
  );
}
