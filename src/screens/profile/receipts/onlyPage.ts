/** Adapts a call that returns the whole history at once to a paged list: all pages after the first are empty. */
export const onlyPage =
  <Row>(ask: () => Promise<Row[]>) =>
  async (page: number): Promise<Row[]> =>
    page === 1 ? ask() : [];
