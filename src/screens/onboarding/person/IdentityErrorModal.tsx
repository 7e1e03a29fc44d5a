import { useNavigation } from '@react-navigation/native';

import { AppPicture, MyModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { resetTo } from '@/navigation/resetTo';

import { useIdentity } from '../identity/IdentityProvider';
import type { FaceError } from './FaceError';

type Props = { visible: boolean; error: FaceError | undefined };

/** A modal that says that the bank didn't recognise the face. Closing it leads back, to take all photos again. */
export function IdentityErrorModal({ visible, error }: Props) {
  const navigation = useNavigation();
  const { forget } = useIdentity();
  function takeAgain() {
    resetTo(navigation, [{ name: 'OBTakePhotos' }]);
    forget();
  }

  return (
    <MyModal
      visible={visible}
      closeLabel={getText('ok2')}
      handleCancel={takeAgain}
      testID="IdentityErrorModal"
    >
      <Notice
        drawing={error && <AppPicture name={error.image} size={120} />}
        title={getText('OB.errors.identity')}
        text={error?.description}
      />
    </MyModal>
  );
}
