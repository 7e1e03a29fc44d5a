import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  ModalFooterContainer,
  MyButton,
  SecurePhoneModal,
  Separator,
} from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { show } from '@/platform/toast';
import { Analytics } from '@/services/Analytics';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { Colors } from '@/theme/Colors';

import { showTransfersHome } from '../showTransfersHome';
import type { TransferScreenProps } from '../TransferStackParams';
import { checkDay } from './checkDay';
import { EditActionSheet } from './EditActionSheet';
import { nextRunDay } from './nextRunDay';
import { PauseRow } from './PauseRow';
import { ReceiverBox } from './ReceiverBox';
import { ScheduledTransferEditAction } from './ScheduledTransferEditAction';
import { ScheduledTransferFooter } from './ScheduledTransferFooter';
import { SeriesFields } from './SeriesFields';
import { useEditScheduledTransfer } from './useEditScheduledTransfer';
import { useSeriesChanges } from './useSeriesChanges';

const { NONE, PAUSE, REACTIVE, CANCEL } = ScheduledTransferEditAction;

/** The page to change, pause or cancel a scheduled transfer. Saving sends all changes together. */
export function EditScheduledTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'EditScheduledTransferScreen'>) {
  const { saved, series, isChanged, change, isLoading } = useSeriesChanges(route.params.transfer);
  const { amount, ejecutionDate, programmableType, programmableEstate, groupProgramed } = series;
  const [action, setAction] = useState<ScheduledTransferEditAction>(NONE);
  const [asksSecondFactor, setAsksSecondFactor] = useState(false);
  const { loading, editTransfer, deleteTransfer } = useEditScheduledTransfer(() =>
    showTransfersHome(navigation),
  );
  const newDay = ejecutionDate === saved.ejecutionDate ? undefined : ejecutionDate;
  const isPaused = programmableEstate === 'PAUSED';
  const goesOn = saved.programmableEstate !== 'ACTIVE' && !isPaused;
  // A finished or paused one-time transfer may have a past day. An active one may be made later than at 8 h.
  const needsDay = !ejecutionDate || (goesOn && ejecutionDate < nextRunDay());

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
      show(getText('transfers.editScheduleTransfer.saveToFinish'), true, 'top');
    }
  }
  function save() {
    if (newDay && !checkDay(newDay)) return;
    Analytics.track(Events.TRANSFERENCIAS.ACCION_GUARDAR_CAMBIOS_TFP);
    setAsksSecondFactor(true);
  }
  const send = (tokenValidate: SecondFactorToken | null) =>
    editTransfer(
      {
        amount,
        ejecutionDate,
        groupProgrammed: groupProgramed,
        programmableEstate: isPaused ? 'PAUSED' : 'ACTIVE', // a finished transfer is made again
        programmableType,
        tokenValidate,
      },
      newDay,
    );

  return (
    <ContainerParent
      loading={loading || isLoading}
      withPaddingBottom={false}
      testID="EditScheduledTransferScreen"
    >
      <BorderRadiusCard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <ReceiverBox transfer={series} />
          <SeriesFields series={series} needsDay={needsDay} onChange={change} />
          <Separator fullWidth />
          <PauseRow isPaused={isPaused} onToggle={askPause} />
          {needsDay || isPaused ? null : (
            <ScheduledTransferFooter
              date={ejecutionDate}
              scheduledTransferType={programmableType}
              isChosen={newDay !== undefined}
            />
          )}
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
