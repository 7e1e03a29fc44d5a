import { MyButton, NewCenterModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onCancel: () => void; onContinue: () => void };

/** Says before the first purchase that the customer needs an ID to trade coins. The terms follow. */
export const CryptoIdModal = ({ visible, onCancel, onContinue }: Props) => (
  <NewCenterModal visible={visible} onClose={onCancel} testID="CryptoBuyScreen.modalCryptoId">
    <Notice title={getText('crypto.cryptoId.title')} text={getText('crypto.cryptoId.text')}>
      <MyButton inverted label={getText('cancel')} onPressButton={onCancel} />
      <MyButton label={getText('continue')} onPressButton={onContinue} />
    </Notice>
  </NewCenterModal>
);
