import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader, PagedList2 } from '@/components';
import { covered } from '@/components/layout/covered';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { TransferContact } from '@/services/ContactsService.types';
import { TransferService } from '@/services/TransferService';
import type { TransferRecord } from '@/services/TransferService.types';
import { useStore } from '@/store/useStore';
import { currentDay } from '@/utils/bankToday';

import { ScheduledLimitSheet } from '../ScheduledLimitSheet';
import { missedReports } from '../scheduled/missedReports';
import { PendingScheduledTransferModal } from '../scheduled/PendingScheduledTransferModal';
import { ScheduledTransfersSection } from '../scheduled/ScheduledTransfersSection';
import { useGetScheduledTransfer } from '../scheduled/useGetScheduledTransfer';
import { SCHEDULED_LIMIT } from '../scheduledLimit';
import type { TransferNavigation } from '../TransferStackParams';
import { draftOfRecord } from './draftOfRecord';
import { isPending } from './isPending';
import { LoadingHistory } from './LoadingHistory';
import { TransferDetailModal } from './TransferDetailModal';
import { TransferHistoryItem } from './TransferHistoryItem';

type Props = {
  contacts?: readonly TransferContact[];
  /** Whether the scheduled transfers are initially unfolded. */
  showTransfer?: boolean;
  loadingTransfer?: boolean;
};

const PAGE = 15;
const getPage = (page: number) =>
  TransferService.getTransfers({ dateTo: currentDay(), pgPage: page, pgSize: PAGE, progPending: true });

/** The transfers of the last year, the latest first. */
export function TransfersHistoryScreen({
  contacts = [],
  showTransfer = false,
  loadingTransfer = false,
}: Props) {
  const navigation = useNavigation<TransferNavigation>();
  const accounts = useStore((state) => state.app.accounts);
  const scheduledCount = useStore((state) => state.app.scheduledTransferCount);
  const [opened, setOpened] = useState<TransferRecord>();
  const [showsDetail, setShowsDetail] = useState(false);
  const [showsLimit, setShowsLimit] = useState(false);
  const scheduled = useGetScheduledTransfer();
  /** Whether the page was shown before the scheduled transfers. Their box then stays, so that nothing moves under a finger. */
  const [wasUnknown, setUnknown] = useState(false);
  const [reportIfPaid] = useState(missedReports);

  function open(transfer: TransferRecord) {
    if (isPending(transfer)) Analytics.track(Events.TRANSFERENCIAS.VER_TFP_PENDIENTE);
    setOpened(transfer);
    setShowsDetail(true);
  }

  function repeat(transfer: TransferRecord, repeatedAmount: number) {
    Analytics.track(Events.CLICK_REPETIR_TRANSFERENCIA);
    navigation.navigate('TransferScreen', {
      ...draftOfRecord(transfer, accounts, contacts),
      repeatedAmount,
      repeatedTransactionTitle: getText('transfers.repeatTransfer'),
    });
  }

  function schedule(transfer: TransferRecord) {
    if (scheduledCount >= SCHEDULED_LIMIT) return setShowsLimit(true);
    const { destination, originAccount } = draftOfRecord(transfer, accounts, contacts);
    navigation.navigate('TransferScreen', { destination, originAccount, scheduledTransfer: true });
  }

  const isWaiting = loadingTransfer || (scheduled.loading && !scheduled.answer?.length && !wasUnknown);
  if (!isWaiting && !scheduled.answer && !wasUnknown) setUnknown(true);
  const receiver = opened?.destinationSubAccount.contact.documentNumber;
  const descriptionName =
    receiver && contacts.find(({ documentNumber }) => documentNumber === receiver)?.descriptionName;
  const sheet = { visible: showsDetail, onClose: () => setShowsDetail(false), descriptionName };
  return (
    <View style={styles.fill}>
      {/* The list loads at once, but stays hidden until contacts and scheduled transfers have loaded, too. */}
      <View style={[styles.fill, isWaiting && styles.unseen]} {...(isWaiting && covered)}>
        <PagedList2
          service={getPage}
          pageSize={PAGE}
          withSeparator={false}
          customOnEndReachedThreshold={0.1}
          keyExtractor={({ token }) => token}
          idOf={({ token }) => token}
          renderItem={({ item }) => (
            <TransferHistoryItem
              transfer={item}
              onPress={() => open(item)}
              onRepeat={() => repeat(item, item.amount)}
              onPending={() => void reportIfPaid(item.token)}
            />
          )}
          onUpdateData={scheduled.askAgain}
          placeholder={(retry) => <LoadingHistory onRetry={retry} />}
          ListHeaderComponent={
            scheduled.answer?.length === 0 && !wasUnknown ? undefined : (
              <ScheduledTransfersSection visible={showTransfer} transfers={scheduled} />
            )
          }
          contentContainerStyle={styles.list}
        />
      </View>
      {isWaiting ? <Loader visible testID="TransfersHistoryScreen.loader" /> : null}
      {opened && isPending(opened) ? (
        <PendingScheduledTransferModal
          {...sheet}
          transferData={opened}
          transfer={draftOfRecord(opened, accounts, contacts)}
        />
      ) : null}
      {opened && !isPending(opened) ? (
        <TransferDetailModal
          {...sheet}
          key={opened.token}
          transferData={{
            ...opened,
            currency: symbolOf(opened.originSubAccount.currency),
            personFullName: draftOfRecord(opened, accounts, contacts).originAccount?.name ?? '',
            repeatModalTransfer: (amount) => repeat(opened, amount),
            repeatScheduledTransfer: () => schedule(opened),
          }}
        />
      ) : null}
      <ScheduledLimitSheet show={showsLimit} onClose={() => setShowsLimit(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  unseen: { opacity: 0 },
  /** Leaves room for the home's tab bar, which can cover the end of the list. */
  list: { paddingHorizontal: 0, paddingBottom: 40 },
});
