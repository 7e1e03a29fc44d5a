import { Colors } from '@/theme/Colors';

import { TextView, type TextViewProps } from './TextView';

/** A heading: the question of a page, the title of a sheet, the name of a recipient. */
export const Heading = (props: TextViewProps) => <TextView semiBold color={Colors.mineShaft} {...props} />;
