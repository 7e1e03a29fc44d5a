// Lists and numbers: getTotalAmount, sortList, getBiggestElementByProp, fusionBenefitsGreenAndBlack, isNegative,
// randomInt.

/** Adds up a field of the items, or what `amountOf` finds in each. */
export const getTotalAmount = <Item>(
  list: readonly Item[] | undefined,
  prop: keyof Item | undefined,
  amountOf: (item: Item) => number = (item) => Number(prop === undefined ? item : item[prop]),
): number => (list ?? []).reduce((total, item) => total + amountOf(item), 0);

/** Sorts the list in place, by a field of its items or by the items themselves. */
export function sortList<Item>(list: Item[] = [], prop?: keyof Item, descending = false): Item[] {
  const rank = (item: Item) => (prop === undefined ? item : item[prop]);
  const direction = descending ? -1 : 1;
  return list.sort((a, b) => {
    if (rank(a) === rank(b)) return 0;
    return rank(a) < rank(b) ? -direction : direction;
  });
}

/** The item with the highest value in a field; the last one when several share it. */
export const getBiggestElementByProp = <Item>(
  list: readonly Item[] | null | undefined,
  prop: keyof Item,
): Item | undefined =>
  list?.length ? list.reduce((biggest, item) => (item[prop] >= biggest[prop] ? item : biggest)) : undefined;

type Benefit = { active?: boolean; segment?: string };
type Benefits<Item extends Benefit> = Readonly<Record<string, readonly Item[] | undefined>>;

/** The active benefits of both cards in one list per group, each marked with its card. */
export function fusionBenefitsGreenAndBlack<Item extends Benefit>(
  standard: Benefits<Item>,
  black: Benefits<Item>,
): Record<string, Item[]> {
  const activeOf = (items: readonly Item[] = [], segment: string) =>
    items.filter((item) => item.active).map((item) => Object.assign(item, { segment }));
  return Object.fromEntries(
    Object.keys(standard).map((group) => [
      group,
      [...activeOf(standard[group], 'STANDARD'), ...activeOf(black[group], 'BLACK')],
    ]),
  );
}

export const isNegative = (number?: number | null): boolean | undefined =>
  number === null || number === undefined ? undefined : number < 0;

/** Returns a random integer from 0 to `limit - 1`. */
export const randomInt = (limit: number): number => Math.floor(Math.random() * limit);
