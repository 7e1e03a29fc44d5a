import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** A text that works as a link, or as a button where a real one would be too much. On grey, give it `brandBlue`. */
export const LinkText = (props: TextViewProps & { onPress: () => void }) => (
  <TextView medium={!props.semiBold} size={FontSizes.fontSubTitle} color={Colors.dodgerBlue} {...props} />
);
