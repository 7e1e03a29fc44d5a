import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, ListItem2, SecondLine, TextView, Touchable, Zivu } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import type { TransferNavigation } from '../TransferStackParams';
import { describeNextRun } from './describeNextRun';

/** A row for a scheduled transfer: its receiver, amount and next day, and a button to change it. */
export function ScheduledTransferItem({ data }: { data: ScheduledTransferRecord }) {
  const navigation = useNavigation<TransferNavigation>();
  const name = capitalizeWords(data.contactFullName).trim();

  function edit() {
    Analytics.track(Events.TRANSFERENCIAS.INTENCION_EDITAR_TFP);
    navigation.navigate('EditScheduledTransferScreen', { transfer: data });
  }
  return (
    <ListItem2
      title={name}
      labelTitle={data.programmableEstate === 'PAUSED' ? <PausedLabel /> : null}
      subtitle={Formatter.currency(data.amount, symbolOf(data.currency))}
      subtitleStyle={styles.amount}
      additionalData={<SecondLine text={describeNextRun(data.programmableType, data.ejecutionDate)} />}
      right={
        <Touchable accessibilityLabel={`${getText('edit')}: ${name}`} onPress={edit} style={styles.edit}>
          <BodyText bold color={Colors.greenGoal2} text={getText('edit')} />
        </Touchable>
      }
    />
  );
}

const PausedLabel = () => (
  <View style={styles.label}>
    <Zivu name="clock" size={16} stroke={Colors.newGray} />
    <TextView
      medium
      size={FontSizes.ten}
      color={Colors.newGray}
      text={getText('transfers.scheduleTransfer.paused')}
    />
  </View>
);

const styles = StyleSheet.create({
  amount: { fontFamily: Font.bold },
  edit: { minHeight: 44, justifyContent: 'center' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.borderGrey,
  },
});
