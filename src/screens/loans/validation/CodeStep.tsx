import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, Heading, MyButton, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  text: ReactNode;
  step: string;
  loading: boolean;
  /** The input for the code. */
  children: ReactNode;
  onResend: (() => void) | undefined;
  onContinue: (() => void) | undefined;
  testID: string;
};

/** The layout of the two pages that each ask for a code. A button without a handler is disabled. */
export const CodeStep = ({ title, text, step, loading, children, onResend, onContinue, testID }: Props) => (
  <ContainerParent loading={loading} testID={testID}>
    <BorderRadiusCard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Heading align="center" accessibilityRole="header" text={title} testID={`${testID}.textTitle`} />
        <BodyText align="center">{text}</BodyText>
        <SecondLine align="center" text={step} style={styles.step} />
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <MyButton
          inverted
          label={getText('OB.stepValidationSms.resend')}
          fontColor={onResend ? Colors.greenGoal2 : Colors.white}
          disabled={!onResend}
          onPressButton={onResend}
          testID={`${testID}.buttonReSend`}
        />
        <MyButton
          label={getText('continue')}
          disabled={!onContinue}
          onPressButton={onContinue}
          testID={`${testID}.buttonContinue`}
        />
      </View>
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({
  page: { gap: 8, padding: 16, paddingTop: 24 },
  step: { marginBottom: 16 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
