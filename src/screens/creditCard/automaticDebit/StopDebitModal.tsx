import { CenterModal, MyButton, Notice } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';

const close = () => AppActions.setShowCreditCardStopDebitModal({ payload: false });

/** Asks before the automatic debit is paused, and warns that the customer then has to pay the statement themselves. */
export function StopDebitModal({ onPressStopDebit }: { onPressStopDebit: () => void }) {
  const visible = useStore(({ app }) => app.showCreditCardStopDebitModal);
  function pause() {
    close();
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_STOP_DEBIT);
    onPressStopDebit();
  }
  return (
    <CenterModal visible={visible} onClose={close}>
      <Notice
        title={getText('creditCardStopDebitModal.title')}
        text={`${getText('creditCardStopDebitModal.subtitle')}\n\n${getText('creditCardStopDebitModal.disclaimer')}`}
      >
        <MyButton
          label={getText('creditCardStopDebitModal.pauseAutomaticPayment')}
          onPressButton={pause}
          testID="StopDebitModal.buttonPause"
        />
        <MyButton inverted label={getText('goBack')} onPressButton={close} />
      </Notice>
    </CenterModal>
  );
}
