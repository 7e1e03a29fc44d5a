/** Fresh balances after the bank has accepted something. It cannot fail: nothing may then look like a failure. */
export async function reloadAccounts(): Promise<void> {
  const { SavingAccountService } = await import('./SavingAccountService');
  await SavingAccountService.getSavingsAccount().catch(() => undefined);
}
