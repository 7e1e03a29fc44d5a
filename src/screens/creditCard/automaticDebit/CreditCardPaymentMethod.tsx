import { StyleSheet } from 'react-native';

import { FieldPage, MyButton, RadioGroupList, RetryLink, StepIndicator, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { paymentMethods } from './paymentMethods';
import { usePaymentMethodChange } from './usePaymentMethodChange';

/** The page where the customer changes how the card's statements are paid. */
export function CreditCardPaymentMethod({
  navigation,
  route,
}: CreditCardScreenProps<'CreditCardPaymentMethod'>) {
  const { loading, retry, chosen, canChange, choose, change } = usePaymentMethodChange(
    route.params,
    navigation,
  );
  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('change')}
          disabled={!canChange}
          onPressButton={change}
          testID="CreditCardPaymentMethod.buttonChange"
        />
      }
      testID="CreditCardPaymentMethod"
    >
      <StepIndicator steps={2} currentStep={0} style={styles.steps} />
      <TextView
        bold
        align="center"
        accessibilityRole="header"
        color={Colors.mineShaft}
        text={getText('creditCardRequest.howToPay')}
        style={styles.title}
      />
      <RadioGroupList
        data={paymentMethods().map((method) => ({
          title: method.title,
          subtitle: method.subtitle,
          value: method,
          selected: method.value.id === chosen?.value.id,
          onPress: choose,
        }))}
      />
      {retry ? <RetryLink onPress={retry} /> : null}
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  steps: { alignSelf: 'stretch', marginBottom: 24 },
  title: { marginBottom: 24 },
});
