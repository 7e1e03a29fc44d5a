import { ContainerParent } from '@/components';
import { goHome } from '@/navigation/goHome';
import { resetTo } from '@/navigation/resetTo';
import { useAnswer } from '@/utils/useAnswer';

import type { ModoScreenProps } from '../ModoStackParams';
import { showSignInFailure } from './showSignInFailure';
import { signIn } from './signIn';

/** The loading screen during the sign-in, which starts every visit to the wallet. Back never returns to it. */
export function OBModoScreen({ navigation, route }: ModoScreenProps<'OBModoScreen'>) {
  const { obModoSuccess = false } = route.params ?? {};
  const { answer, loading } = useAnswer({
    ask: signIn,
    onFirst(user) {
      if (user?.verification_id) {
        const { dni, phone_number: phoneNumber, verification_id: verificationId } = user;
        const data = { dni, phoneNumber, verificationId };
        resetTo(navigation, [{ name: 'ValidatedPhoneScreen', params: { data } }]);
      } else if (user) resetTo(navigation, [{ name: 'QrScanner' }]);
      else {
        showSignInFailure(obModoSuccess);
        if (obModoSuccess) goHome();
      }
    },
  });
  return <ContainerParent loading={loading || answer !== undefined} testID="OBModoScreen" />;
}
