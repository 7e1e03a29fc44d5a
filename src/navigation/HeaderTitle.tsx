import { Title } from '@/components/texts/Title';

type HeaderTitleProps = { text: string | undefined; color: string };

/** The title of every header. It stands beside the buttons, so large letters enlarge it less. */
export function HeaderTitle({ text, color }: HeaderTitleProps) {
  return <Title align="center" color={color} lines={2} maxFontSizeMultiplier={1.3} text={text} />;
}
