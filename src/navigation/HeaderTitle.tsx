import { Title } from '@/components/texts/Title';
import { usePageStart } from '@/components/texts/usePageStart';

import { headingRole } from './headingRole';

type HeaderTitleProps = { text: string | undefined; color: string };

/** The title of every header. Large system fonts enlarge it less than other texts, as it shares a line with buttons. */
export function HeaderTitle({ text, color }: HeaderTitleProps) {
  const start = usePageStart();
  return text ? (
    <Title
      {...headingRole.text}
      {...start}
      align="center"
      color={color}
      lines={2}
      maxFontSizeMultiplier={1.3}
      text={text}
    />
  ) : null;
}
