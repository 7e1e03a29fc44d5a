import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItem2, ReasonModal, TextInput } from '@/components';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import type { TransferReason } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';

import type { TransferNavigation } from '../TransferStackParams';
import { TransferBlockedModal } from './TransferBlockedModal';

type Props = {
  /** The confirmation page, whose state holds the values of the fields: `reason`, `reference` and `email`. */
  screen: ConfirmScreenHandle;
  reasons: readonly TransferReason[];
  /** Shown below the reason. */
  children?: ReactNode;
};

/** The fields on the confirmation page for a transfer's reason, its reference and the receiver's e-mail address. */
export function TransferConfirmFooter({ screen, reasons, children }: Props) {
  const navigation = useNavigation<TransferNavigation>();
  const { reason, reference, email = '', visibleReason, showTransferBlockedModal } = screen.state;
  const emailCheck = useEmailCheck(email);
  const closeReasons = () => screen.setState({ visibleReason: false });

  return (
    <>
      <ListItem2
        chevron
        title={getText('transferDetails.reason')}
        subtitle={String(reason.title ?? '')}
        onPress={() => screen.setState({ visibleReason: true })}
        style={styles.reason}
        testID="TransferConfirm.reason"
      />
      {children}
      <View style={styles.fields}>
        <TextInput
          label={getText('transfers.reference')}
          placeholder={getText('transfers.reference')}
          value={reference}
          onChange={(text) => screen.setState({ reference: text })}
          autoCapitalize="sentences"
          testID="TransferConfirm.reference"
        />
        <TextInput
          label={getText('transfers.beneficiaryEmail')}
          placeholder={getText('transfers.beneficiaryEmail')}
          value={email}
          inputMode="email"
          autoCorrect={false}
          onChange={(text) => screen.setState({ email: text.trim() })}
          {...emailCheck}
          testID="TransferConfirm.email"
        />
      </View>
      <ReasonModal
        visible={visibleReason}
        reasons={reasons}
        reason={reason}
        onSelectReason={(chosen) => screen.setState({ reason: chosen, visibleReason: false })}
        onPressClose={closeReasons}
      />
      <TransferBlockedModal
        visible={showTransferBlockedModal}
        onClose={() => {
          screen.setState({ showTransferBlockedModal: false });
          navigation.navigate('TransfersHomeScreen');
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  reason: { borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
  fields: { gap: 8, padding: 16 },
});
