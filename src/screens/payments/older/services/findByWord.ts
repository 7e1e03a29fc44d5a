/** Returns the items with a word in their name that begins with the text. */
export function findByWord<Item>(
  items: readonly Item[],
  text: string,
  nameOf: (item: Item) => string,
): Item[] {
  const wanted = text.trim().toUpperCase();
  return items.filter((item) =>
    (
      nameOf(item)
        .toUpperCase()
        .match(/[\p{L}\p{N}]+/gu) ?? []
    ).some((word) => word.startsWith(wanted)),
  );
}
