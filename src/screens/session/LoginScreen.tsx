import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { SecureInput } from '@/components/inputs/SecureInput';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { Environment } from '@/components/status/Environment';
import { LinkText } from '@/components/texts/LinkText';
import { loginEvents } from '@/constants/loginEvents';
import { userNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { untilForeground } from '@/platform/appState';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import type { Biometry } from '@/services/readBiometry';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useStore } from '@/store/useStore';

import { findBiometry } from './findBiometry';
import { useLoginGate } from './hooks/useLoginGate';
import { useLoginService } from './hooks/useLoginService';
import type { LoginNotice } from './LoginNotice';
import { BiometricLoginButton } from './widgets/BiometricLoginButton';
import { LoginNotices } from './widgets/LoginNotices';
import { RememberUserSwitch } from './widgets/RememberUserSwitch';
import { wrongCredentials } from './wrongCredentials';

/**
 * The login. Customers can type at once, while the app asks the bank whether logins are possible. Imports each component
 * from its own file: with `@/components`, browsers would load all of them before the first screen.
 */
export function LoginScreen() {
  const navigation = useNavigation();
  const showBiometrics = useStore((state) => state.app.showBiometrics);
  const passwordField = useRef<TextInputInstance>(null);
  const [userName, setUserName] = useState('');
  const [remembered, setRemembered] = useState('');
  const [password, setPassword] = useState('');
  const [saveUserName, setSaveUserName] = useState(false);
  const [biometry, setBiometry] = useState<Biometry>();
  const [notice, setNotice] = useState<LoginNotice>();
  const { update, askGate } = useLoginGate(setNotice);
  const { loading, handleNonBiometricLogin, handleBiometricLogin } = useLoginService({
    saveUserName,
    showNotice: setNotice,
    onBiometryLost: () => setBiometry(undefined),
    askGate,
  });

  async function restoreUser() {
    const name = await storage.getItem(userNameKey).catch(() => null);
    if (!name) return;
    setRemembered(name);
    setSaveUserName(true);
    setUserName((typed) => typed || name);
  }

  /** Starts a login by biometry, unless the customer is typing something else or a link has opened another page. */
  const askBiometry = useEffectEvent(() => {
    const hasTyped = password !== '' || userName !== remembered;
    if (showBiometrics && !hasTyped && !loading && navigation.isFocused()) void handleBiometricLogin();
  });

  const open = useEffectEvent(async () => {
    void restoreUser();
    const gate = askGate();
    const found = await findBiometry().catch(() => undefined);
    setBiometry(found);
    if (!found || (await gate) !== 'automatic') return;
    await untilForeground();
    askBiometry();
  });
  useEffect(() => void open(), []);

  function logIn() {
    Analytics.track(loginEvents.LOGIN);
    if (userName && password) void handleNonBiometricLogin(userName, password);
    else showErrorSheet({ ...wrongCredentials() });
  }

  return (
    <ContainerParent testID="LoginScreen">
      <Environment />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.fields}>
          <SecureInput
            hidden
            autoComplete="username"
            placeholder={getText('login.user')}
            value={userName}
            onChange={(text) => setUserName(text.trim())}
            submitBehavior="submit" // keeps the keyboard open for the password
            onSubmitEditing={() => passwordField.current?.focus()}
            testID="LoginScreen.inputUsername"
          />
          <SecureInput
            ref={passwordField}
            hidden
            autoComplete="current-password"
            placeholder={getText('login.pass')}
            value={password}
            onChange={(text) => setPassword(text.trim())}
            onSubmitEditing={logIn}
            testID="LoginScreen.inputPassword"
          />
          <RememberUserSwitch value={saveUserName} onValueChange={() => setSaveUserName(!saveUserName)} />
        </View>
        <View style={styles.biometry}>
          {biometry ? (
            <BiometricLoginButton biometryType={biometry} onPress={() => void handleBiometricLogin()} />
          ) : null}
        </View>
        <MyButton label={getText('login.logIn')} onPressButton={logIn} testID="LoginScreen.buttonLogin" />
        <LinkText
          semiBold
          align="center"
          text={getText('login.resetUserOrPass')}
          onPress={() => navigation.navigate('LoginStack', { screen: 'ForgotSelectorScreen' })}
          style={styles.forgot}
          testID="LoginScreen.buttonResetUserPass"
        />
      </ScrollView>
      <LoginNotices notice={notice} update={update} onClose={() => setNotice(undefined)} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 56, paddingBottom: 24 },
  fields: { gap: 24 },
  biometry: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  forgot: { alignSelf: 'center', marginTop: 8, padding: 12 },
});
