import { StyleSheet, View } from 'react-native';

import { ContainerParent, FocusAwareStatusBar } from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { PoweredByPartner } from '../PoweredByPartner';
import { BodyAlert } from './BodyAlert';
import { BodyHeader } from './BodyHeader';
import { ConfirmConditionsFooter } from './ConfirmConditionsFooter';
import { ConfirmDetailsGrid } from './ConfirmDetailsGrid';
import { RateExpiryNote } from './RateExpiryNote';

/** The last step before an order. The caller decides what is shown, and what confirming does. */
export function CryptoExchangeConfirmScreen({ route }: CryptoScreenProps<'CryptoExchangeConfirmScreen'>) {
  const { headerLabel, headerTitle, confirmDetails, onContinue } = route.params;
  const { loading: confirming, waitFor } = useLoading();

  const confirm = () => waitFor(onContinue());

  return (
    <ContainerParent loading={confirming} withPaddingBottom={false} testID="CryptoExchangeConfirmScreen">
      <FocusAwareStatusBar />
      <ReadingView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
        <BodyHeader label={headerLabel} title={headerTitle} />
        <View style={styles.paper}>
          <RateExpiryNote />
          <ConfirmDetailsGrid details={confirmDetails} />
          <BodyAlert />
          <PoweredByPartner />
        </View>
      </ReadingView>
      <ConfirmConditionsFooter onConfirm={() => void confirm()} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.dodgerBlue },
  content: { flexGrow: 1 },
  paper: {
    flexGrow: 1,
    gap: 16,
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white,
  },
});
