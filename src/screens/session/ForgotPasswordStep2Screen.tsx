import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { ContainerParent, PasswordComponent } from '@/components';
import { getText } from '@/i18n/getText';
import { resetTo } from '@/navigation/resetTo';
import { ServiceError } from '@/services/http/ServiceError';
import { endSession } from '@/services/session/endSession';
import { staying } from '@/store/ordersOnTheWay';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import { changePassword } from './changePassword';
import { PersonToRecover } from './PersonToRecover';

type Props = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: { token?: string } | undefined };
};

/** Asks for a new password. The link in the e-mail opens this screen. */
export default function ForgotPasswordStep2Screen({ navigation, route }: Props) {
  const { loading, waitFor } = useLoading();
  const [username, setUsername] = useState<string>();
  /** Leaves when this device knows of no request for a new password: the link was used, or requested on another one. */
  const turnBack = useEffectEvent(() => {
    if (navigation.isFocused()) navigation.goBack();
    showErrorSheet({ subtitle: `${getText('OB.step13.expire')} ${getText('OB.step13.sameDevice')}` });
  });
  useEffect(() => {
    PersonToRecover.read().then(
      (person) => setUsername(person.username),
      () => turnBack(),
    );
  }, []);

  async function explain(error: unknown) {
    const { code, error: server, isUnclear } = ServiceError.from(error);
    const person = await PersonToRecover.read().catch(noop);
    const title = getText('forgot.unsure.title');
    if (isUnclear && person) {
      showErrorSheet({ title, subtitle: getText('forgot.unsure.tryAgain') });
    } else if (person?.isUnsure) {
      // An earlier try got no answer. It may have changed the password and so used up the link, which works only once.
      PersonToRecover.forget().catch(noop);
      if (navigation.isFocused()) endSession();
      showErrorSheet({ title, subtitle: getText('forgot.unsure.logIn') });
    } else if (code === 'PASSWORD_REPEATED' || server.message.includes('same')) {
      showErrorSheet({
        title: getText('OB.stepCreatePassword.titleOldPasswordModal'),
        subtitle: getText('OB.stepCreatePassword.oldPassword'),
      });
    } else {
      if (navigation.isFocused()) endSession(); // after leaving this page, customers may have logged in
      showErrorSheet({ subtitle: getText('OB.step13.expire') });
    }
  }

  async function confirm(password: string) {
    try {
      await waitFor(staying(changePassword(password, route.params?.token ?? '')));
      const done = {
        subtitle: getText('login.doneMessage'),
        buttonText: getText('continue'),
        onRedirect: () => endSession(),
      };
      resetTo(navigation, [
        { name: 'RootStack' },
        { name: 'LoginStack', params: { screen: 'DoneScreen', params: done } },
      ]);
    } catch (error) {
      await explain(error);
    }
  }

  return (
    <ContainerParent loading={loading} testID="ForgotPasswordStep2Screen">
      <PasswordComponent username={username} onPress={(password) => void confirm(password)} />
    </ContainerParent>
  );
}
