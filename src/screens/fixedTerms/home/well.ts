import { Colors } from '@/theme/Colors';

/** A darker place on the blue head, on which white words gain contrast. */
export const well = `${Colors.blueGoal}33`;
