import { useWindowDimensions } from 'react-native';

import { AppPicture, BottomModal, MyButton, Notice } from '@/components';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = {
  visible: boolean;
  image?: PictureName;
  title: string;
  subtitle: string;
  button?: { label: string; onPress: () => void };
  /** Called when the customer closes the sheet without pressing the button. */
  onClose: () => void;
  testID?: string;
};

/** A sheet with a notice or a question about the debit card. */
export function DebitInfoModal({ image, title, subtitle, button, testID, ...sheet }: Props) {
  const { width } = useWindowDimensions();
  return (
    <BottomModal showGreyHeader testID={testID} {...sheet}>
      <Notice
        drawing={image && <AppPicture name={image} width={Math.min(375, width - 32)} height={176} />}
        title={title}
        text={subtitle}
      >
        {button ? (
          <MyButton
            label={button.label}
            onPressButton={button.onPress}
            testID={testID && `${testID}.button`}
          />
        ) : null}
      </Notice>
    </BottomModal>
  );
}
