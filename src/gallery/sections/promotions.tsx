import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { PromotionsCard } from '@/components/older/PromotionsCard';
import { ErrorModalModo } from '@/components/overlays/ErrorModalModo';
import { CsatComponent } from '@/components/promotions/CsatComponent';
import { CsatModal } from '@/components/promotions/CsatModal';
import { PenaltiesModal } from '@/components/promotions/PenaltiesModal';
import { PromoSkeleton } from '@/components/promotions/PromoSkeleton';
import { Referrals } from '@/components/promotions/Referrals';
import { CsatType } from '@/constants/CsatType';
import type { EnumErrorCode } from '@/constants/EnumWallet';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

const showWalletError = (errorCode: EnumErrorCode, onPressSecondButton?: () => void) =>
  AppActions.showErrorModo({ errorModalModo: { show: true, errorCode, onPressSecondButton } });

export default function Promotions() {
  const [open, setOpen] = useState('');
  const [answer, setAnswer] = useState<CsatType | null>(null);
  const close = () => setOpen('');
  const survey = {
    selectedCsat: answer,
    onPressMala: () => setAnswer(CsatType.MALA),
    onPressMaso: () => setAnswer(CsatType.MASO),
    onPressGenial: () => setAnswer(CsatType.GENIAL),
  };

  function openReferrals() {
    SessionStore.user.referralCode = 'CLI456';
    SessionStore.help.referralGift = '$ 5.000';
    SessionStore.help.referralHeader = '<p>Invitá a tus amigos y <b>ganen los dos</b></p>';
    SessionStore.help.referralDetail =
      '<p>Cuando tu amigo abra su cuenta con tu código, cada uno recibe $ 5.000. Mirá las <a href="https://ayuda.lumonet.example/referidos">bases y condiciones</a>.</p>';
    setOpen('referrals');
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PromoSkeleton showTitle />
      <PromotionsCard />
      <PromotionsCard loadingStatus={false} />
      <CsatComponent {...survey} visible onClose={noop} />
      <MyButton label="Encuesta" onPressButton={() => setOpen('survey')} />
      <MyButton label="Penales: primera vez" onPressButton={() => setOpen('first')} />
      <MyButton label="Penales: un tiro" onPressButton={() => setOpen('kick')} />
      <MyButton label="Referidos" onPressButton={openReferrals} />
      <MyButton
        label="Billetera: límite"
        onPressButton={() => showWalletError('MINIMUM_AMOUNT_ERROR', noop)}
      />
      <MyButton label="Billetera: apagada" onPressButton={() => showWalletError('FLOW_STATUS_DISABLED')} />
      <CsatModal {...survey} visible={open === 'survey'} onClose={close} finalizeAction={noop} />
      <PenaltiesModal
        show={open === 'first' || open === 'kick'}
        firstTime={open === 'first'}
        onDismiss={close}
        onAccept={close}
      />
      <ErrorModalModo />
      <Referrals isVisible={open === 'referrals'} onClose={close} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 8 } });
