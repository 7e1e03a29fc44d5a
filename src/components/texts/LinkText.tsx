import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** Words that lead somewhere or do something, where a button would be too much. On grey they take `brandBlue`. */
export const LinkText = (props: TextViewProps & { onPress: () => void }) => (
  <TextView medium={!props.semiBold} size={FontSizes.fontSubTitle} color={Colors.dodgerBlue} {...props} />
);
