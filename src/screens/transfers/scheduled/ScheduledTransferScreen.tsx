import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ChoiceBox,
  ContainerParent,
  ModalFooterContainer,
  MonthCalendar,
  MyButton,
  Title,
} from '@/components';
import { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { TransferService } from '@/services/TransferService';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { useAnswer } from '@/utils/useAnswer';

import type { Schedule, TransferScreenProps } from '../TransferStackParams';
import { checkDay } from './checkDay';
import { firstDay } from './firstDay';
import { ScheduledTransferFooter } from './ScheduledTransferFooter';
import { ScheduledTransferTypeModal } from './ScheduledTransferTypeModal';
import { scheduledConfirmation } from './scheduledConfirmation';

const trackedAs = { UNIQUE: 'unica vez', ONEWEEK: 'semanal', TWOWEEK: '15 días', MONTH: 'mensual' };

/** The page that asks for the day of a transfer, and how often to repeat it. */
export function ScheduledTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'ScheduledTransferScreen'>) {
  const { schedule: chosen = { day: '', type: EnumScheduledTransferType.UNIQUE }, keepSchedule } =
    route.params;
  const [schedule, setSchedule] = useState(chosen);
  const { day, type } = schedule;
  const [showsTypes, setShowsTypes] = useState(false);
  const { answer: reasons = [], loading } = useAnswer({
    isOptional: true,
    ask: TransferService.getReasons, // the bank also accepts a transfer without a reason
  });

  function choose(change: Partial<Schedule>) {
    const newSchedule = { ...schedule, ...change };
    setSchedule(newSchedule);
    keepSchedule?.(newSchedule);
  }
  function goOn() {
    if (!checkDay(day)) return;
    Analytics.track({ ...Events.TRANSFERENCIAS.INTENCION_TFP, param: { frecuencia: trackedAs[type] } });
    navigation.navigate('TransfersConfirmScreen', {
      dataScreen: scheduledConfirmation({ transfer: route.params, day, type, reasons, navigation }),
    });
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="ScheduledTransferScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.date}>
            <Title text={getText('transfers.date')} />
            <BodyText color={Colors.newGray} text={getText('transfers.selectDayToTransfer')} />
            <MonthCalendar
              day={day}
              onChoose={(newDay) => choose({ day: newDay })}
              minDate={firstDay()}
              style={styles.calendar}
            />
          </View>
          <ChoiceBox
            label={getText('transfers.repeat')}
            text={getText(`transfers.scheduleTransfer.${type}`)}
            open={showsTypes}
            onPress={() => setShowsTypes(!showsTypes)}
            testID="ScheduledTransferScreen.type"
          />
          {day ? <ScheduledTransferFooter date={day} scheduledTransferType={type} /> : null}
        </ScrollView>
        <ModalFooterContainer>
          <MyButton
            label={getText('continue')}
            disabled={!day}
            onPressButton={goOn}
            testID="ScheduledTransferScreen.buttonContinue"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <ScheduledTransferTypeModal
        visible={showsTypes}
        onClose={() => setShowsTypes(false)}
        setScheduledTransferSelected={(newType) => choose({ type: newType })}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 8 },
  date: { gap: 4 },
  calendar: { ...frame, marginTop: 8, padding: 4, backgroundColor: Colors.white },
});
