import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton, Title } from '@/components';
import { getText } from '@/i18n/getText';

import { PaymentMethodCarousel } from './PaymentMethodCarousel';

type Props = ComponentProps<typeof PaymentMethodCarousel> & {
  goToConfirmPayment: () => void;
  disabledButton: boolean;
  /** What is paid. */
  children: ReactNode;
};

/**
 * With what the customer pays, at the thumb; on a small phone it scrolls with what is paid, but for the button. Who has
 * linked nothing sees nothing of it.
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
