import { MyButton } from '@/components/buttons/MyButton';
import { Notice } from '@/components/layout/Notice';
import { BottomSheetModal } from '@/components/modals/BottomSheetModal';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  show: boolean;
  title: string | undefined;
  text: string | undefined;
  button: string;
  onPress: () => void;
  /** Called by a second button, which only closes the sheet. Without it, there is no such button. */
  onBack?: (() => void) | undefined;
  testID?: string;
};

/** A question in a sheet that closes by its buttons alone. New code asks by `ask`. */
export const AskSheet = ({ show, title, text, button, onPress, onBack, testID }: Props) => (
  <BottomSheetModal show={show} backgroundColor={Colors.white}>
    <Notice title={title} text={text}>
      <MyButton label={button} onPressButton={onPress} testID={testID} />
      {onBack ? <MyButton inverted label={getText('back')} onPressButton={onBack} /> : null}
    </Notice>
  </BottomSheetModal>
);
