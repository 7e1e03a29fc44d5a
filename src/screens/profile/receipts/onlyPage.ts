/** For histories that come whole: they have no second page. */
export const onlyPage =
  <Row>(ask: () => Promise<Row[]>) =>
  async (page: number): Promise<Row[]> =>
    page === 1 ? ask() : [];
