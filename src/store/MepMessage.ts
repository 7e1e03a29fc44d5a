/** The result of opening an investment account, for the home to show. `message` is empty once it was shown. */
export type MepMessage = {
  message: { title: string; subtitle: string; label: string } | '';
  show: boolean;
  /** Whether the account couldn't be opened. */
  failed?: boolean;
};
