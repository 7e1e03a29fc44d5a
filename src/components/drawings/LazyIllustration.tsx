import { lazy, Suspense } from 'react';

import { DrawingSpace } from './DrawingSpace';
import type { SvgDocumentProps } from './SvgDocument.types';

const Illustrated = lazy(() => import('./Illustrated'));

/** An illustration by name. They are loaded when the first one is drawn; until then its room stays free. */
export function LazyIllustration(props: Partial<SvgDocumentProps> & { name: string }) {
  return (
    <Suspense fallback={<DrawingSpace width={props.width} height={props.height} />}>
      <Illustrated {...props} />
    </Suspense>
  );
}
