import { BottomModalMultiple } from '@/components';
import { Colors } from '@/theme/Colors';

import { PaperCamera } from './PaperCamera';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Called with the photo in Base64. */
  onPhoto: (base64: string) => void;
};

/** The camera over the whole screen. */
export const CameraModal = ({ visible, onClose, onPhoto }: Props) => (
  <BottomModalMultiple
    fullHeight
    showGreyHeader={false}
    visible={visible}
    onClose={onClose}
    style={{ paddingTop: 0, backgroundColor: Colors.black }}
    testID="CameraModal"
  >
    <PaperCamera onClose={onClose} onPhoto={onPhoto} />
  </BottomModalMultiple>
);
