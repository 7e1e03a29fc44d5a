/** What the login says in a sheet of its own. */
export type LoginNotice = 'blockedAccount' | 'disabledAccount' | 'disabledLogin' | 'network';

export type ShowNotice = (notice: LoginNotice) => void;
