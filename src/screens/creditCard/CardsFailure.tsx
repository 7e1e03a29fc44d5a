import { StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';

import { CreditCardRetryBox } from './CreditCardRetryBox';

/** Tells that the customer's cards couldn't be loaded, with a link to retry. */
export const CardsFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.failure}>
    <CreditCardRetryBox
      title={getText('creditCardRequest.creditCard')}
      message={getText('creditCardStatements.errorGetCreditCards')}
      retryFunction={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({ failure: { paddingHorizontal: 16 } });
