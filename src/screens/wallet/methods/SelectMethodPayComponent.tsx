import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton, Title } from '@/components';
import { getText } from '@/i18n/getText';

import { PaymentMethodCarousel } from './PaymentMethodCarousel';

type Props = ComponentProps<typeof PaymentMethodCarousel> & {
  goToConfirmPayment: () => void;
  disabledButton: boolean;
  /** The shop, the amount and the installments. */
  children: ReactNode;
};

/**
 * The payment methods, at the bottom, within reach of the thumb. On a small phone they scroll together with `children`,
 * but the button stays. Without any method only `children` are shown.
 */
export function SelectMethodPayComponent({
  goToConfirmPayment,
  disabledButton,
  children,
  ...methods
}: Props) {
  if (methods.paymentMethods.length === 0) return <ScrollView>{children}</ScrollView>;
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View>{children}</View>
        <View style={styles.methods}>
          <Title text={getText('modo.youWillPayWith')} style={styles.title} />
          <PaymentMethodCarousel {...methods} />
        </View>
      </ScrollView>
      <View style={styles.button}>
        <MyButton
          label={getText('continue')}
          disabled={disabledButton}
          onPressButton={goToConfirmPayment}
          testID="MakePaymentScreen.buttonContinue"
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  methods: { gap: 8 },
  title: { marginHorizontal: 16 },
  button: { padding: 16, paddingTop: 8, paddingBottom: 24 },
});
