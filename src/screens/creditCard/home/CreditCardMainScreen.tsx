import { StyleSheet, View } from 'react-native';

import { ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';

import { CreditCardRetryBox } from '../CreditCardRetryBox';
import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { useOwnCards } from '../useOwnCards';
import { CardHome } from './CardHome';

/** The home of the credit card: how much is owed, by when, and what was bought. */
export function CreditCardMainScreen({ route }: CreditCardScreenProps<'CreditCardMainScreen'>) {
  const [card, ...others] = useStore(({ app }) => app.creditCards) ?? [];
  const { answer, loading, hasFailed, askAgain } = useOwnCards();

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CreditCardMainScreen">
      {card && (answer || !hasFailed) ? (
        <CardHome
          cards={[card, ...others]}
          showLimitsOnLoad={Boolean(route.params?.showLimitsOnLoad)}
          onRetry={askAgain}
        />
      ) : (
        <View style={styles.failure}>
          <CreditCardRetryBox
            title={getText('creditCardRequest.creditCard')}
            message={getText('creditCardStatements.errorGetCreditCards')}
            retryFunction={askAgain}
          />
        </View>
      )}
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ failure: { paddingHorizontal: 16 } });
