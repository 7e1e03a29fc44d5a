export type Dice = ReturnType<typeof diceOf>;

/** Returns a source of chance that is the same for the same text. */
export function diceOf(seed: string) {
  let state = 0;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 0x01000193);

  /** The generator "mulberry32". */
  function next(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  return {
    next,
    between: (least: number, most: number) => least + next() * (most - least),
    /** True in this share of the cases. */
    is: (share: number) => next() < share,
    oneOf: <Item>(list: readonly Item[]) => list[Math.floor(next() * list.length)] as Item,
  };
}
