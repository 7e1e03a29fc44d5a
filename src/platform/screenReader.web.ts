/** Always `false`: browsers don't tell. */
export const isScreenReaderOn = async (): Promise<boolean> => false;
