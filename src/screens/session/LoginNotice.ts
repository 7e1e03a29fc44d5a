/** The notices of the login that have a component of their own. */
export type LoginNotice = 'blockedAccount' | 'disabledAccount' | 'disabledLogin' | 'network';

export type ShowNotice = (notice: LoginNotice) => void;
