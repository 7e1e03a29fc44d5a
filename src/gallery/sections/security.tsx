import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { RootBottomModal } from '@/components/overlays/RootBottomModal';
import { ToastHost } from '@/components/overlays/ToastHost';
import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { PasswordComponent } from '@/components/security/PasswordComponent';
import { SecondFactorCodeInput } from '@/components/security/SecondFactorCodeInput';
import { SecondFactorModal, type SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { SecurePhoneModal } from '@/components/security/SecurePhoneModal';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { TextView } from '@/components/texts/TextView';
import { AuthService } from '@/services/AuthService';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { FontSizes } from '@/theme/FontSizes';

/** The second factor and the password. The start page of the practice bank shows the codes to type. */
export default function Section() {
  const [notes, setNotes] = useState<string[]>([]);
  const [operation, setOperation] = useState<'works' | 'fails'>();
  const prompt = useRef<SecondFactorModalHandle>(null);
  const note = (text: string) => setNotes((before) => [text, ...before]);

  const login = useEffectEvent(() =>
    AuthService.login({ userName: 'cliente', password: 'Demo1234' }).then(
      () => note('Sesión abierta'),
      (error) => note(String(error)),
    ),
  );
  useEffect(() => void login(), []);

  async function operate(secondFactor: SecondFactorToken | null) {
    note(`Operación con ${JSON.stringify(secondFactor)}`);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    if (operation === 'fails') throw new Error();
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SectionTitle title="Código" />
      <SecondFactorCodeInput />
      <SecondFactorCodeInput error length={4} mask="----" />
      <SectionTitle title="Contraseña nueva" />
      <View style={{ height: 480 }}>
        <PasswordComponent username="julieta" onPress={() => note('Contraseña aceptada')} />
      </View>
      <SectionTitle title="Ayuda" />
      <ChatMessenger />
      <SectionTitle title="Operaciones" />
      <MyButton label="Operar" onPressButton={() => setOperation('works')} />
      <MyButton inverted label="Operar y fallar" onPressButton={() => setOperation('fails')} />
      <MyButton
        inverted
        label="Pedir un código"
        onPressButton={() =>
          void prompt.current?.getToken().then((outcome) => note(`Código: ${JSON.stringify(outcome)}`))
        }
      />
      <TextView size={FontSizes.fontMin} text={notes.join('\n')} testID="notes" />
      <SecurePhoneModal
        visible={operation !== undefined}
        onSuccess={operate}
        onClose={() => {
          setOperation(undefined);
          note('Fin');
        }}
      />
      <SecondFactorModal ref={prompt} />
      <RootBottomModal />
      <ToastHost />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
});
