import { Colors } from '@/theme/Colors';

/** The background of the darker boxes on the blue header, which give white text more contrast. */
export const well = `${Colors.blueGoal}33`;
