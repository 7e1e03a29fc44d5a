export type Length = number | `${number}%`;

export type SvgDocumentProps = {
  width: Length;
  height: Length;
  /** Colour of the shapes that have none of their own. */
  tint?: string | undefined;
  label?: string | undefined;
  testID?: string | undefined;
};
