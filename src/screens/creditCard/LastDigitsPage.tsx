import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { FieldPage, Heading, MyButton, SecondFactorCodeInput } from '@/components';
import { useLoading } from '@/utils/useLoading';

const LENGTH = 4;

type Props = {
  question: string;
  /** The placeholder of the empty field. */
  mask: string;
  styleDigits?: StyleProp<TextStyle>;
  button: { label: string; testID: string };
  activate: (digits: string, onWrongDigits: () => void) => Promise<void>;
  testID: string;
};

/** Asks for a card's last digits to activate it. The customer can't leave the page while the call is running. */
export function LastDigitsPage({ question, mask, styleDigits, button, activate, testID }: Props) {
  const [digits, setDigits] = useState('');
  const [isWrong, setWrong] = useState(false);
  const { loading, waitFor } = useLoading();

  const send = () => waitFor(activate(digits, () => setWrong(true)));

  return (
    <FieldPage
      loading={loading}
      foot={<MyButton {...button} disabled={digits.length < LENGTH} onPressButton={() => void send()} />}
      testID={testID}
    >
      <Heading align="center" accessibilityRole="header" text={question} />
      <View style={styles.code}>
        <SecondFactorCodeInput
          length={LENGTH}
          mask={mask}
          error={isWrong}
          resetError={() => setWrong(false)}
          onCodeChange={setDigits}
          styleTextInput={styleDigits}
        />
      </View>
    </FieldPage>
  );
}

const styles = StyleSheet.create({ code: { alignSelf: 'stretch', marginTop: 24 } });
