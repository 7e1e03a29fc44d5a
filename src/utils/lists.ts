// Lists and numbers: getTotalAmount, sortList, getBiggestElementByProp, randomInt.

/** Adds up a field of the items, or what `amountOf` finds in each. */
export const getTotalAmount = <Item>(
  list: readonly Item[] | undefined,
  prop: keyof Item | undefined,
  amountOf: (item: Item) => number = (item) => Number(prop === undefined ? item : item[prop]),
): number => (list ?? []).reduce((total, item) => total + amountOf(item), 0);

/** Sorts the list itself, by a field of the items or by the items. */
export function sortList<Item>(list: Item[] = [], prop?: keyof Item, descending = false): Item[] {
  const rank = (item: Item) => (prop === undefined ? item : item[prop]);
  const direction = descending ? -1 : 1;
  return list.sort((a, b) => {
    if (rank(a) === rank(b)) return 0;
    return rank(a) < rank(b) ? -direction : direction;
  });
}

/** The later one when two are equal. */
export const getBiggestElementByProp = <Item>(
  list: readonly Item[] | null | undefined,
  prop: keyof Item,
): Item | undefined =>
  list?.length ? list.reduce((biggest, item) => (item[prop] >= biggest[prop] ? item : biggest)) : undefined;

/** From 0 to one less than the limit. */
export const randomInt = (limit: number): number => Math.floor(Math.random() * limit);
