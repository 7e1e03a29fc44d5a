import { Colors } from '@/theme/Colors';

import { TextView, type TextViewProps } from './TextView';

/** The question of a page, the title of a sheet, who receives. */
export const Heading = (props: TextViewProps) => <TextView semiBold color={Colors.mineShaft} {...props} />;
