/** The names under which the six weights of the app's typeface are loaded. */
export const Font = {
  medium: 'Poppins-Medium',
  regular: 'Poppins-Regular',
  bold: 'Poppins-Bold',
  semiBold: 'Poppins-SemiBold',
  light: 'Poppins-Light',
  extraLight: 'Poppins-ExtraLight',
} as const;
