import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, Heading, RetryLink } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { hasModals } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { useFetchCryptoSettingsAndStore } from '@/navigation/crypto/useFetchCryptoSettingsAndStore';
import { ServiceError } from '@/services/http/ServiceError';
import { usePayingAccount } from '@/services/usePayingAccount';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import { CryptoLearningList } from '../learning/CryptoLearningList';
import { CryptoVideoGuidesList } from '../learning/CryptoVideoGuidesList';
import { PoweredByPartner } from '../PoweredByPartner';
import { CryptoBalanceSummary } from './CryptoBalanceSummary';
import { CryptoRatesList } from './CryptoRatesList';
import { splitCoins } from './splitCoins';
import { useCryptoHome } from './useCryptoHome';

/** The home of crypto: the customer's coins, all others, and lessons about them. */
export function CryptoMainScreen() {
  const { balance } = usePayingAccount('ARS');
  const { prices, balances, guides, notes, refresh } = useCryptoHome();
  const { purchase } = useFetchCryptoSettingsAndStore((error) => {
    const isLate = ServiceError.from(error).status === undefined; // by then, the customer is busy with something else
    if (!isLate && !hasModals()) showGenericError(); // mustn't replace the notice that this area is closed
  });
  const { held, explore } = splitCoins(prices.answer?.rates ?? [], balances.answer);
  const missing = [prices, balances].filter(({ hasFailed }) => hasFailed);
  const lessons = [guides, notes];
  const canLearn = lessons.some(({ items, isMissing }) => items.length > 0 || isMissing);

  return (
    <ContainerParent
      backgroundColor={Colors.dodgerBlue}
      loading={
        prices.loading || balances.loading || lessons.some(({ isMissing, loading }) => isMissing && loading)
      }
      withPaddingBottom={false}
      testID="CryptoMainScreen"
    >
      <RefreshArea onRefresh={refresh}>
        {(control) => (
          <ScrollView refreshControl={control} contentContainerStyle={styles.page}>
            {prices.answer ? (
              <CryptoBalanceSummary
                balance={balance}
                held={balances.answer && held}
                minimum={purchase && Number(purchase.allowedMinimum)}
                warning={prices.answer.warning}
              />
            ) : null}
            <View style={styles.paper}>
              {missing.length > 0 ? (
                <View>
                  {balances.answer ? null : (
                    <Heading accessibilityRole="header" text={getText('crypto.home.cryptoBalance')} />
                  )}
                  <RetryLink onPress={() => missing.map(({ askAgain }) => askAgain())} />
                </View>
              ) : null}
              {explore.length > 0 ? (
                <View style={styles.part}>
                  <Heading
                    accessibilityRole="header"
                    text={getText(
                      balances.answer && held.length === 0 ? 'crypto.home.start' : 'crypto.home.exploreMore',
                    )}
                  />
                  <CryptoRatesList rates={explore} testID="CryptoMainScreen.viewCryptoRates" />
                </View>
              ) : null}
              {canLearn ? (
                <View style={styles.part}>
                  <Heading accessibilityRole="header" text={getText('crypto.home.learn')} />
                  {guides.isMissing ? <RetryLink onPress={guides.askAgain} /> : null}
                  <CryptoVideoGuidesList guides={guides.items} />
                  {notes.isMissing ? <RetryLink onPress={notes.askAgain} /> : null}
                  <CryptoLearningList notes={notes.items} />
                </View>
              ) : null}
              <PoweredByPartner />
            </View>
          </ScrollView>
        )}
      </RefreshArea>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  paper: {
    flexGrow: 1,
    gap: 24,
    paddingTop: 24,
    paddingBottom: END_ROOM,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white,
  },
  part: { gap: 12 },
});
