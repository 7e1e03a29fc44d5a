const reload = () =>
  import('./SavingAccountService').then(({ SavingAccountService }) =>
    SavingAccountService.getSavingsAccount(),
  );

/** Fresh balances after the bank has accepted something. It cannot fail: nothing may then look like a failure. */
export async function reloadAccounts(): Promise<void> {
  await reload().catch(() => undefined);
}
