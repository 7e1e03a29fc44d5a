import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton, Title } from '@/components';
import { getText } from '@/i18n/getText';

import { PaymentMethodCarousel } from './PaymentMethodCarousel';

type Props = ComponentProps<typeof PaymentMethodCarousel> & {
  goToConfirmPayment: () => void;
  disabledButton: boolean;
};

/** With what the customer pays, at the thumb. Who has linked nothing sees nothing of it. */
export const SelectMethodPayComponent = ({ goToConfirmPayment, disabledButton, ...methods }: Props) =>
  methods.paymentMethods.length === 0 ? null : (
    <View style={styles.foot}>
      <Title text={getText('modo.youWillPayWith')} style={styles.title} />
      <PaymentMethodCarousel {...methods} />
      <View style={styles.button}>
        <MyButton
          label={getText('continue')}
          disabled={disabledButton}
          onPressButton={goToConfirmPayment}
          testID="MakePaymentScreen.buttonContinue"
        />
      </View>
    </View>
  );

const styles = StyleSheet.create({
  foot: { gap: 8, paddingBottom: 24 },
  title: { marginHorizontal: 16 },
  button: { paddingHorizontal: 16 },
});
