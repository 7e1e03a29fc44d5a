import { BottomModal, MyButton, Notice, Zivu } from '@/components';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  text: string;
  button: string;
  didi?: DrawingName;
  showGreyHeader?: boolean;
  testID: string;
};

/** A sheet with a short text and a button that closes it. */
export const InfoSheet = ({
  visible,
  onClose,
  title,
  text,
  button,
  didi,
  showGreyHeader = false,
  testID,
}: Props) => (
  <BottomModal visible={visible} onClose={onClose} showGreyHeader={showGreyHeader} testID={testID}>
    <Notice drawing={didi && <Zivu name={didi} size={48} />} title={title} text={text}>
      <MyButton label={button} onPressButton={onClose} testID={`${testID}.button`} />
    </Notice>
  </BottomModal>
);
