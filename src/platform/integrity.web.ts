export const isRooted = async (): Promise<boolean> => false;
