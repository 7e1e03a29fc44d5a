/** Returns the new index of a dragged row. It passes a neighbour after half of the neighbour's height. */
export function placeAfter(heights: readonly number[], from: number, distance: number): number {
  const way = Math.sign(distance);
  let place = from;
  let left = Math.abs(distance);
  for (;;) {
    const next = heights[place + way];
    if (!way || next === undefined || left < next / 2) return place;
    left -= next;
    place += way;
  }
}

export function moveItem<Item>(items: readonly Item[], from: number, to: number): Item[] {
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), ...items.slice(from, from + 1), ...others.slice(to)];
}
