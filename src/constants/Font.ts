/** The one typeface in its six weights, by the names under which the fonts are loaded. */
export const Font = {
  medium: 'Poppins-Medium',
  regular: 'Poppins-Regular',
  bold: 'Poppins-Bold',
  semiBold: 'Poppins-SemiBold',
  light: 'Poppins-Light',
  extraLight: 'Poppins-ExtraLight',
} as const;
