import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, Heading, Loader, RetryLink } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { hasModals } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { useFetchCryptoSettingsAndStore } from '@/navigation/crypto/useFetchCryptoSettingsAndStore';
import { usePayingAccount } from '@/services/usePayingAccount';
import { tellLoadFailure } from '@/store/tellLoadFailure';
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
  const { purchase } = useFetchCryptoSettingsAndStore((error, asking) => {
    if (!hasModals()) tellLoadFailure(error, asking); // an error mustn't replace the notice that this area is closed
  });
  const { held, explore } = splitCoins(prices.answer?.rates ?? [], balances.answer);
  const missing = [prices, balances].filter(({ hasFailed }) => hasFailed);

  return (
    <ContainerParent
      backgroundColor={Colors.dodgerBlue}
      loading={prices.loading || balances.loading}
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
              <View style={styles.part}>
                <Heading accessibilityRole="header" text={getText('crypto.home.learn')} />
                {guides.answer ? (
                  <CryptoVideoGuidesList guides={guides.answer} />
                ) : (
                  <MissingLessons {...guides} />
                )}
                {notes.answer ? <CryptoLearningList notes={notes.answer} /> : <MissingLessons {...notes} />}
              </View>
              <PoweredByPartner />
            </View>
          </ScrollView>
        )}
      </RefreshArea>
    </ContainerParent>
  );
}

/** Stands in for lessons until they have loaded. */
const MissingLessons = ({ loading, askAgain }: { loading: boolean; askAgain: () => void }) => (
  <View style={styles.lessons}>{loading ? <Loader visible /> : <RetryLink onPress={askAgain} />}</View>
);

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
  /** As tall as the videos, so that the notes below them don't move when they come. */
  lessons: { justifyContent: 'center', minHeight: 192 },
});
