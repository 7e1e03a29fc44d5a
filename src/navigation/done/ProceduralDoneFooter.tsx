import { MyButton } from '@/components/buttons/MyButton';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type ProceduralDoneFooterProps = {
  title: string | undefined;
  subtitle: string | undefined;
  onFinish: (() => void) | undefined;
};

export function ProceduralDoneFooter({ title, subtitle, onFinish }: ProceduralDoneFooterProps) {
  return (
    <>
      <TextView bold size={FontSizes.fontBigMedium} color={Colors.mineShaft} text={title} />
      <BodyText text={subtitle} />
      <MyButton label={getText('finish')} onPressButton={onFinish} styles={{ marginTop: 24 }} />
    </>
  );
}
