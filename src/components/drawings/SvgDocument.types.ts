export type Length = number | `${number}%`;

export type SvgDocumentProps = {
  width: Length;
  height: Length;
  /** Colours whatever in the document has no colour of its own. */
  tint?: string | undefined;
  label?: string | undefined;
  testID?: string | undefined;
};
