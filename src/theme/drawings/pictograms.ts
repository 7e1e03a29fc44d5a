import { firstPictograms } from './firstPictograms';
import type { Illustration } from './Illustration';
import type { Pictogram, PictogramTable } from './Pictogram';

const tables: Record<keyof PictogramTable, Record<string, Pictogram>> = {
  names: { ...firstPictograms.names },
  pictures: { ...firstPictograms.pictures },
};
const waiting = new Set<() => void>();
let illustrations: Record<string, () => Illustration> | undefined;

const other = { names: 'pictures', pictures: 'names' } as const;

/**
 * Returns a drawing by its name: `null` if there is none, `undefined` until all are loaded. `group` only matters for
 * the few names that have another drawing in each group.
 */
export function findPictogram(group: keyof PictogramTable, name: string): Pictogram | null | undefined {
  if (Object.hasOwn(tables[group], name)) return tables[group][name];
  if (!illustrations) return undefined;
  return Object.hasOwn(tables[other[group]], name) ? tables[other[group]][name] : null;
}

/** Returns an illustration by its name: `null` if there is none, `undefined` until all are loaded. */
export function findIllustration(name: string): (() => Illustration) | null | undefined {
  return illustrations && (Object.hasOwn(illustrations, name) ? illustrations[name] : null);
}

/** Adds the drawings that were loaded later, and redraws the components that wait for one. */
export function completeDrawings(
  { names, pictures }: PictogramTable,
  large: Record<string, () => Illustration>,
): void {
  Object.assign(tables.names, names);
  Object.assign(tables.pictures, pictures);
  illustrations = large;
  for (const drawAgain of [...waiting]) drawAgain();
}

export function awaitPictograms(drawAgain: () => void): () => void {
  waiting.add(drawAgain);
  return () => waiting.delete(drawAgain);
}
