import type { NativeView } from './NativeViews.ts';

/** Whether the reader stops at a view, and reads all texts inside at once. */
const isStop = ({ props }: NativeView) => props.accessible === true || props.focusable === true;

/** Whether a view holds texts at which the reader stops one by one. */
const hasTexts = ({ children }: NativeView): boolean =>
  children.some(
    (view) =>
      !isStop(view) &&
      view.props.importantForAccessibility !== 'no-hide-descendants' &&
      (view.kind === 'RCTText' || hasTexts(view)),
  );

/**
 * Roles with which a view may hold texts. An alert is read as a whole at first, so that nobody misses its second line.
 * Android doesn't know the other one.
 */
const HOLDERS: unknown[] = [undefined, 'alert', 'listitem'];

/** Returns what Android's screen reader would leave out of a view, read twice, or do by itself. */
export function readingFaults(view: NativeView): string[] {
  const { kind, props } = view;
  const role = props.role ?? props.accessibilityRole;
  const found: string[] = [];
  const isRow = kind === 'AndroidHorizontalScrollView';
  const isPager = isRow && props.pagingEnabled && !props.snapToInterval;
  if (isPager && role !== 'pager')
    found.push('Reading on after a page’s last element turns the page, unless the role is `pager`');
  if (isRow && !isPager && role)
    found.push('A row with a role isn’t scrolled while it is read: the role belongs on a view around it');
  if (kind === 'RCTView' && !HOLDERS.includes(role) && !props.accessibilityLabel && !isStop(view))
    if (hasTexts(view))
      found.push(`The texts in a view with the role \`${role}\` are read twice, unless it is \`accessible\``);
  if (kind === 'RCTVirtualText' && props.isPressable && role !== 'link')
    found.push('A pressable part of a text can only be reached with the role `link`');
  const { placeholder = '', accessibilityLabel: name = '', accessibilityLabelledBy } = props;
  if (kind === 'AndroidTextInput' && placeholder && !accessibilityLabelledBy)
    if (!String(placeholder).includes(String(name)))
      found.push('A field’s placeholder is read instead of its `accessibilityLabel`');
  return found;
}
