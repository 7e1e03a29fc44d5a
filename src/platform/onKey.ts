/** Does nothing on phones. */
export const onKey =
  (_act: () => void): (() => void) =>
  () =>
    undefined;
