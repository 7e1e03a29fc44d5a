import { Colors } from './Colors';

/** The thin frame of a flat box. A raised box has `GlobalStyles.card`. */
export const frame = { borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey };
