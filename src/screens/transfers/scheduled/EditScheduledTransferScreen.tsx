import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  MyButton,
  SecurePhoneModal,
  Separator,
  TextView,
} from '@/components';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { ModalFooterContainer } from '@/navigation/confirm/ModalFooterContainer';
import { Analytics } from '@/services/Analytics';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import { showTransfersHome } from '../showTransfersHome';
import type { TransferScreenProps } from '../TransferStackParams';
import { ChoiceBox } from './ChoiceBox';
import { EditActionSheet } from './EditActionSheet';
import { PauseRow } from './PauseRow';
import { ReceiverBox } from './ReceiverBox';
import { ScheduledTransferAmountModal } from './ScheduledTransferAmountModal';
import { ScheduledTransferDateModal } from './ScheduledTransferDateModal';
import { ScheduledTransferEditAction } from './ScheduledTransferEditAction';
import { ScheduledTransferFooter } from './ScheduledTransferFooter';
import { ScheduledTransferTypeModal } from './ScheduledTransferTypeModal';
import { useEditScheduledTransfer } from './useEditScheduledTransfer';
import { useSeriesChanges } from './useSeriesChanges';

const { NONE, PAUSE, REACTIVE, CANCEL } = ScheduledTransferEditAction;

/** Changes, pauses or gives up a scheduled transfer. Changes reach the bank together, when they are saved. */
export function EditScheduledTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'EditScheduledTransferScreen'>) {
  const { series, isChanged, change } = useSeriesChanges(route.params.transfer);
  const { amount, currency, ejecutionDate, programmableType, programmableEstate, groupProgramed } = series;
  const account = useStore(({ app }) => app.accounts.find((each) => each.currency === currency));
  const [sheet, setSheet] = useState<'amount' | 'date' | 'type'>();
  const [action, setAction] = useState<ScheduledTransferEditAction>(NONE);
  const [asksSecondFactor, setAsksSecondFactor] = useState(false);
  const { loading, editTransfer, deleteTransfer } = useEditScheduledTransfer(() =>
    showTransfersHome(navigation),
  );

  const isPaused = programmableEstate === 'PAUSED';
  // The day of a single transfer can go by while it is paused.
  const needsDay = !isPaused && ejecutionDate < bankToday().format('YYYY-MM-DD');
  const closeSheet = () => setSheet(undefined);

  function askPause() {
    Analytics.track(Events.TRANSFERENCIAS.INTENCION_PAUSAR_TFP);
    setAction(isPaused ? REACTIVE : PAUSE);
  }
  function applyAction() {
    const { ACCION_CANCELAR_TFP, ACCION_PAUSAR_TFP, ACCION_REACTIVAR_TFP } = Events.TRANSFERENCIAS;
    setAction(NONE);
    if (action === CANCEL) {
      Analytics.track(ACCION_CANCELAR_TFP);
      deleteTransfer(groupProgramed);
    } else {
      Analytics.track(action === PAUSE ? ACCION_PAUSAR_TFP : ACCION_REACTIVAR_TFP);
      change({ programmableEstate: action === PAUSE ? 'PAUSED' : 'ACTIVE' });
    }
  }
  function save() {
    Analytics.track(Events.TRANSFERENCIAS.ACCION_GUARDAR_CAMBIOS_TFP);
    setAsksSecondFactor(true);
  }
  const send = (tokenValidate: SecondFactorToken | null) =>
    editTransfer({
      amount,
      ejecutionDate,
      groupProgrammed: groupProgramed,
      programmableEstate,
      programmableType,
      tokenValidate,
    });

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="EditScheduledTransferScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <ReceiverBox transfer={series} />
          <ChoiceBox
            label={getText('transferDetails.amount')}
            text={Formatter.currency(amount, symbolOf(currency))}
            open={sheet === 'amount'}
            onPress={() => setSheet('amount')}
          />
          <ChoiceBox
            label={getText('transfers.date')}
            text={Formatter.date(ejecutionDate)}
            open={sheet === 'date'}
            onPress={() => setSheet('date')}
          />
          {needsDay ? (
            <TextView
              size={FontSizes.fontSubTitle}
              color={Colors.banelcoRed}
              text={getText('transfers.selectDayToTransfer')}
            />
          ) : null}
          <ChoiceBox
            label={getText('transfers.repeat')}
            text={getText(`transfers.scheduleTransfer.${programmableType}`)}
            open={sheet === 'type'}
            onPress={() => setSheet('type')}
          />
          <Separator fullWidth />
          <PauseRow isPaused={isPaused} onToggle={askPause} />
          <ScheduledTransferFooter date={ejecutionDate} scheduledTransferType={programmableType} />
        </ScrollView>
        <ModalFooterContainer>
          <MyButton label={getText('saveChanges')} disabled={!isChanged || needsDay} onPressButton={save} />
          <MyButton
            inverted
            fontColor={Colors.dodgerBlue}
            label={getText('transfers.cancelTransfer')}
            onPressButton={() => setAction(CANCEL)}
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <ScheduledTransferAmountModal
        visible={sheet === 'amount'}
        onClose={closeSheet}
        amountSelected={amount}
        currencySelected={currency}
        setAmountSelected={(chosen) => change({ amount: chosen })}
        countableBalance={account?.countableBalance ?? 0}
      />
      <ScheduledTransferDateModal
        visible={sheet === 'date'}
        onClose={closeSheet}
        daySelected={ejecutionDate}
        setDaySelected={(day) => change({ ejecutionDate: day })}
      />
      <ScheduledTransferTypeModal
        visible={sheet === 'type'}
        onClose={closeSheet}
        setScheduledTransferSelected={(type) => change({ programmableType: type })}
      />
      <EditActionSheet action={action} onConfirm={applyAction} onBack={() => setAction(NONE)} />
      <SecurePhoneModal
        visible={asksSecondFactor}
        onSuccess={send}
        onClose={() => setAsksSecondFactor(false)}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16, paddingTop: 8 } });
