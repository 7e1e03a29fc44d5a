import { BottomSheetModal, MyButton, Notice, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  /** Whether to offer new photos. That is done once; then the applicant types the data. */
  canTryAgain: boolean;
  onAgain: () => void;
  onType: () => void;
};

/** A sheet that says that the bank couldn't read the document. Only its button closes it. */
export const MisreadSheet = ({ visible, canTryAgain, onAgain, onType }: Props) => (
  <BottomSheetModal show={visible} backgroundColor={Colors.white}>
    <Notice
      drawing={<Zivu name="errorGenerico" size={60} />}
      title={getText('OB.takePhotos.atemptsModal.title')}
      text={getText(
        canTryAgain ? 'OB.takePhotos.atemptsModal.subtitle' : 'OB.takePhotos.atemptsModal.subtitleManual',
      )}
    >
      <MyButton
        label={getText(
          canTryAgain ? 'OB.takePhotos.atemptsModal.tryAgain' : 'OB.takePhotos.atemptsModal.continue',
        )}
        onPressButton={canTryAgain ? onAgain : onType}
        testID="MisreadSheet.button"
      />
    </Notice>
  </BottomSheetModal>
);
