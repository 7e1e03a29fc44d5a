/** The room around a calculator on its page. */
export const tradeForm = { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 16 } as const;
