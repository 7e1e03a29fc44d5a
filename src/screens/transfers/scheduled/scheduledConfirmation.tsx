import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { TransferReason } from '@/services/TransferService.types';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { TransferNavigation, TransferStackParams } from '../TransferStackParams';
import { checkEmail } from '../transfer/checkEmail';
import { defaultReason } from '../transfer/defaultReason';
import { showTransferError } from '../transfer/showTransferError';
import { TransferConfirmFooter } from '../transfer/TransferConfirmFooter';
import { transferDetails } from '../transfer/transferDetails';
import { checkDay } from './checkDay';
import { ScheduledTransferFooter } from './ScheduledTransferFooter';
import { seriesSender } from './seriesSender';
import { showScheduledTransfer } from './showScheduledTransfer';

type Confirmation = {
  transfer: TransferStackParams['ScheduledTransferScreen'];
  /** The first day, "2025-03-10". */
  day: string;
  type: EnumScheduledTransferType;
  reasons: readonly TransferReason[];
  navigation: TransferNavigation<'ScheduledTransferScreen'>;
};

/** Returns the content of the confirmation page for a scheduled transfer, and the call that schedules it. */
export function scheduledConfirmation({
  transfer,
  day,
  type,
  reasons,
  navigation,
}: Confirmation): ConfirmScreenData {
  const { originAccount, destination, amount, contactNotVisible } = transfer;
  const schedule = seriesSender();

  return {
    isTransfer: true,
    details: transferDetails({ amount, originAccount, destination }),
    reason: defaultReason(reasons),
    renderFooter: (screen) => (
      <TransferConfirmFooter screen={screen} reasons={reasons}>
        <View style={styles.schedule}>
          <ScheduledTransferFooter date={day} scheduledTransferType={type} />
          <SecondLine
            text={getText('transfers.scheduleTransfer.validity', {
              date: Formatter.dateCompleteYear(bankToday().add(1, 'year')),
            })}
            style={styles.validity}
          />
        </View>
      </TransferConfirmFooter>
    ),
    btnTestID: 'TransferScreen.buttonSwipeConfirm',
    ...bankOperation({
      isReady: ({ email }) => checkDay(day) && checkEmail(email),
      isWanted: schedule.isWanted,
      send: (tokenValidate, { reason, email }) =>
        schedule({
          amount,
          beneficiary: destination,
          reason,
          account: originAccount,
          contactEmail: email as string | undefined,
          contactNotVisible,
          ejecutionDate: day,
          programmableType: type,
          tokenValidate,
        }),
      place: getText('transfers.title'),
      onRefused: (error, screen) =>
        checkDay(day) && showTransferError(error, screen, getText('transfers.errors.titleScheduled')),
      onAccepted() {
        Analytics.track({
          ...Events.TRANSFERENCIAS.ACCION_TFP,
          param: {
            monto: amount,
            contacto_destino: destination.bank,
            fecha: Formatter.dateCompleteYear(day),
          },
        });
        showScheduledTransfer(navigation, {
          amount,
          currency: originAccount.currency,
          contactName: destination.contactName,
        });
      },
    }),
  };
}

const styles = StyleSheet.create({
  schedule: { gap: 8, marginTop: 16 },
  validity: { paddingHorizontal: 16 },
});
