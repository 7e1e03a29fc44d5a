/** Deletes the functions that Safari 15.6 lacks: an iPhone 7 gets no newer one. Runs in the page. */
export function forgetNewFunctions() {
  const newer: [object, string[]][] = [
    [URL, ['canParse', 'parse']],
    [Object, ['groupBy']],
    [Map, ['groupBy']],
    [Promise, ['withResolvers', 'try']],
    [Array, ['fromAsync']],
    [Array.prototype, ['toSorted', 'toSpliced', 'toReversed', 'with']],
    [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom']],
    [Iterator.prototype, ['map', 'filter', 'some', 'every', 'find', 'forEach', 'reduce', 'toArray']],
    [AbortSignal, ['any', 'timeout']],
    [Element.prototype, ['checkVisibility']],
    [HTMLElement.prototype, ['popover', 'showPopover', 'hidePopover']],
    [HTMLDialogElement.prototype, ['closedBy', 'requestClose']],
    [window, ['requestIdleCallback', 'scheduler', 'navigation', 'Iterator']],
  ];
  for (const [owner, names] of newer) for (const name of names) Reflect.deleteProperty(owner, name);
}
