import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';
import { usePageStart } from './usePageStart';

type Props = TextViewProps & {
  /** The text below. Screen readers say it with the title, which may only name what has been done. */
  result?: string | undefined;
};

/** The title of a page that has none in its header. */
export const PageTitle = ({ result, ...title }: Props) => (
  <TextView
    {...usePageStart(result && `${title.text ?? ''}, ${result}`)}
    bold={!title.semiBold}
    align="center"
    accessibilityRole="header"
    size={FontSizes.fontTitle}
    color={Colors.mineShaft}
    {...title}
  />
);
