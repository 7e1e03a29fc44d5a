import type { MyButtonProps } from '@/components/buttons/MyButton';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The button of a done screen that begins another operation of the same kind. */
export const anotherOperation = (onPressButton: () => void): MyButtonProps => ({
  label: getText('transfers.doneFooter.anotherOperation'),
  backgroundColor: Colors.white,
  borderColor: Colors.springGreen,
  fontColor: Colors.springGreen,
  onPressButton,
});
