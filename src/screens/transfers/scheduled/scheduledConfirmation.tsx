import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { TransferReason } from '@/services/TransferService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { inTime } from '@/utils/inTime';

import { countScheduled, SCHEDULED_LIMIT } from '../scheduledLimit';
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

/** Asks the bank, because the pages before let customers pass while the number of scheduled transfers isn't known. */
const isLimitReached = () =>
  inTime(ScheduledTransferService.getTransfers).then(
    (all) => countScheduled(all) >= SCHEDULED_LIMIT,
    () => false,
  );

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
          contactEmail: email,
          contactNotVisible,
          ejecutionDate: day,
          programmableType: type,
          tokenValidate,
        }),
      place: getText('transfers.title'),
      async onRefused(error, screen) {
        if (!checkDay(day)) return;
        if (!(await isLimitReached()))
          return showTransferError(error, screen, getText('transfers.errors.titleScheduled'));
        showErrorSheet({
          title: getText('transfers.limitScheduledTransfer'),
          subtitle: getText('transfers.youCanHave3TP'),
        });
      },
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
