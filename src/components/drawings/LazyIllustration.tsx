import { type ComponentType, lazy, Suspense } from 'react';

import { loadDrawings } from '@/theme/drawings/loadDrawings';

import { DrawingSpace } from './DrawingSpace';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = Partial<SvgDocumentProps> & { name: string };

async function load(): Promise<{ default: ComponentType<Props> }> {
  // Some illustrations hold small drawings.
  const [illustrated] = await Promise.all([import('./Illustrated'), loadDrawings()]);
  return illustrated;
}

/** Without network their room stays free. */
const Illustrated = lazy(() => load().catch(() => ({ default: DrawingSpace })));

/** An illustration by name. They are loaded when the first one is drawn; until then its room stays free. */
export function LazyIllustration(props: Props) {
  return (
    <Suspense fallback={<DrawingSpace width={props.width} height={props.height} />}>
      <Illustrated {...props} />
    </Suspense>
  );
}
