import type { NativeView } from './NativeViews.ts';
import { readingFaults } from './readingFaults.ts';

type Look = Partial<Record<string, number | string | boolean>>;
const lookOf = ({ props }: NativeView) => props as Look;

const isSideways = ({ kind, props }: NativeView) =>
  kind === 'AndroidHorizontalScrollView' && props.scrollEnabled !== false;
const grows = ({ flex = 0, flexGrow = flex }: Look) => Number(flexGrow) > 0;
const shrinks = ({ flex = 0, flexShrink = flex }: Look) => Number(flexShrink) > 0;

/** Whether a view's height follows from those above it, not from its content. `above` begins with its parent. */
function hasHeight(view: NativeView, above: NativeView[]): boolean {
  const { height, aspectRatio, position, top, bottom } = lookOf(view);
  const [parent, ...others] = above;
  const isWindow = !parent || view.kind === 'ModalHostView';
  if (typeof height === 'number' || aspectRatio || isWindow) return true;
  if (position === 'absolute') return top !== undefined && bottom !== undefined;
  if (parent.kind === 'RCTScrollView') return false;
  const isInRow = String(lookOf(parent).flexDirection).startsWith('row');
  return (isInRow || height !== undefined || grows(lookOf(view))) && hasHeight(parent, others);
}

/**
 * Returns what browsers show well, but phones don't: they lay out these cases by other rules. `above` lists the views
 * around these ones, the nearest first.
 */
export function layoutFaults(views: NativeView[], above: NativeView[] = []): string[] {
  return views.flatMap((view) => {
    const { testID, height, flexWrap, position } = lookOf(view);
    const [parent] = above;
    const found = readingFaults(view);
    if (isSideways(view) && above.some(isSideways) && !view.props.nestedScrollEnabled)
      found.push('A list inside a pager needs `nestedScrollEnabled` to be scrolled sideways');
    if (view.kind === 'RCTText' && parent && lookOf(parent).height === 0)
      found.push('A text in a box without height is invisible');
    const flexible = view.children.map(lookOf).filter((look) => grows(look) || shrinks(look));
    const [only = {}] = flexible;
    const isAlone = flexible.length === 1 && only.flex === undefined && grows(only) && shrinks(only);
    if (flexWrap === 'wrap' && isAlone && view.children.length > 1)
      found.push('A row never wraps if only one child grows, and also shrinks');
    const isPart = String(height).endsWith('%') && position !== 'absolute';
    if (isPart && parent && !hasHeight(parent, above.slice(1)))
      found.push('A height in percent needs a parent whose height doesn’t depend on its content');
    const place = testID ?? above.map(lookOf).find((look) => look.testID)?.testID;
    return [
      ...found.map((fault) => `${fault}: in ${place}`),
      ...layoutFaults(view.children, [view, ...above]),
    ];
  });
}
