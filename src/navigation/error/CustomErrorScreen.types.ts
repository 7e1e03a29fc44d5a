/** A value for `redirectScreen`: the button returns to the previous screen. */
export const GoBack = 'GoBack';

export type CustomErrorScreenParams = {
  title?: string;
  subtitle?: string;
  confirmButton?: string;
  /** Where the button leads: `GoBack`, a function, or a route. */
  redirectScreen?: string | (() => void);
};
