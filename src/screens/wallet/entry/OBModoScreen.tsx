import { useEffect, useEffectEvent, useState } from 'react';

import { ContainerParent } from '@/components';
import { goHome } from '@/navigation/goHome';
import { resetTo } from '@/navigation/resetTo';

import type { ModoScreenProps } from '../ModoStackParams';
import { useGetUser } from './useGetUser';

/** The loading screen during the sign-in, which starts every visit to the wallet. Back never returns to it. */
export function OBModoScreen({ navigation, route }: ModoScreenProps<'OBModoScreen'>) {
  const { obModoSuccess = false } = route.params ?? {};
  const getUser = useGetUser({ obModoSuccess });
  const [hasFailed, setFailed] = useState(false);

  const start = useEffectEvent(async () => {
    const user = await getUser();
    if (!navigation.isFocused()) return;
    if (user?.verification_id) {
      const { dni, phone_number: phoneNumber, verification_id: verificationId } = user;
      const data = { dni, phoneNumber, verificationId };
      resetTo(navigation, [{ name: 'ValidatedPhoneScreen', params: { data } }]);
    } else if (user) resetTo(navigation, [{ name: 'QrScanner' }]);
    else if (obModoSuccess) goHome();
    else setFailed(true);
  });
  useEffect(() => void start(), []);

  return <ContainerParent loading={!hasFailed} testID="OBModoScreen" />;
}
