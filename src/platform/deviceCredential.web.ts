export const isEnabled = async (): Promise<boolean> => false;
export const requestCredential = async (_title: string, _subtitle: string): Promise<boolean> => false;
