/** What the opening of an investment account leaves for the home to tell; an empty text once it was told. */
export type MepMessage = {
  message: { title: string; subtitle: string; label: string } | '';
  show: boolean;
  /** The opening failed. */
  failed?: boolean;
};
