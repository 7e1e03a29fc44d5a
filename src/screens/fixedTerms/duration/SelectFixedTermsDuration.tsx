import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading, ListItem2, RetryLink, Skeleton } from '@/components';
import { getText } from '@/i18n/getText';
import { FixedTermService } from '@/services/FixedTermService';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { useAnswer } from '@/utils/useAnswer';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { InvestmentCard } from './InvestmentCard';
import { TermRow } from './TermRow';

const STANDARD = '30,60,90,360';

type Props = FixedTermsScreenProps<'SelectFixedTermsDuration'>;

async function simulate(capital: number, currencyCode: string) {
  const rows = await FixedTermService.multipleSimulate({ capital, currencyCode, term: STANDARD });
  return [...rows].sort((one, other) => one.term - other.term);
}

/** The list of terms, each with what it would pay. Terms that the customer typed are added to it. */
export function SelectFixedTermsDuration({ navigation, route }: Props) {
  const {
    title = '',
    amountInvestment,
    account,
    isSimulate,
    exceedsLimit,
    fromSimulateButton,
  } = route.params;
  const own = useStore(({ app }) => app.fixedTerms);
  useEffect(() => {
    AppActions.setFixedTerms({ fixedTerms: [] }); // removes terms typed for another amount
  }, []);
  const { answer, loading, askAgain } = useAnswer({
    about: `${amountInvestment} ${account.currency}`,
    ask: () => simulate(amountInvestment, account.currency),
  });

  function choose(fixedTerm: FixedTermSimulationRow) {
    navigation.navigate('FixedTermConfirmScreen', {
      title,
      fixedTerm,
      isSimulate,
      exceedsLimit,
      fromSimulateButton,
      account,
    });
  }

  return (
    <ContainerParent withPaddingBottom={false} testID="SelectFixedTermsDuration">
      <View style={styles.head}>
        <InvestmentCard amount={amountInvestment} symbol={account.symbol} />
      </View>
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.list}>
          <Heading
            accessibilityRole="header"
            text={getText('fixedTerms.pendings.titleSelectTheFixedTermDuration')}
          />
          {answer ? (
            [...answer, ...own].map((row, index) => (
              <TermRow
                // biome-ignore lint/suspicious/noArrayIndexKey: the same term may be asked for twice
                key={index}
                row={row}
                symbol={account.symbol}
                onPress={() => choose(row)}
              />
            ))
          ) : loading ? (
            STANDARD.split(',').map((term) => <Skeleton key={term} width="100%" height={64} radius={8} />)
          ) : (
            <RetryLink onPress={askAgain} />
          )}
          {answer ? (
            <ListItem2
              chevron
              title={getText('fixedTerms.OtherFixedTermTitle')}
              onPress={() =>
                navigation.navigate('AnotherFixedTermDuration', { title, amountInvestment, account })
              }
              style={[GlobalStyles.card, styles.other]}
              testID="SelectFixedTermsDuration.other"
            />
          ) : null}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, backgroundColor: Colors.dodgerBlue },
  list: { gap: 8, padding: 16, paddingBottom: END_ROOM },
  other: { minHeight: 58, marginTop: 8 },
});
