import { MyButton } from '@/components/buttons/MyButton';
import { Notice } from '@/components/layout/Notice';
import { getText } from '@/i18n/getText';

import { BottomModalMultiple } from './BottomModalMultiple';

type FlowDisabledModalProps = {
  visible: boolean;
  title: string;
  subtitle: string;
  onCancel: () => void;
  onPress: () => void;
};

/** A sheet that says that the bank has switched a feature off, and why. */
export function FlowDisabledModal({ visible, title, subtitle, onCancel, onPress }: FlowDisabledModalProps) {
  return (
    <BottomModalMultiple visible={visible} onClose={onCancel} testID="FlowDisabledModal">
      <Notice title={title} text={subtitle}>
        <MyButton label={getText('ok')} onPressButton={onPress} />
      </Notice>
    </BottomModalMultiple>
  );
}
