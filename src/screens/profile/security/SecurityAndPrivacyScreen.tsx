import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  AppPicture,
  BorderRadiusCard,
  ContainerParent,
  ModalDeleteAccount,
  MyButton,
  SecondFactorModal,
  SwitchItem,
  Title,
} from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { useSheets } from '@/components/modals/useSheets';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';

import { TileRow } from '../TileRow';
import { closeAccount } from './closeAccount';
import { DeleteAccountSuccessModal } from './DeleteAccountSuccessModal';
import { SecurePhoneNotice } from './SecurePhoneNotice';
import { markPhoneSecure, unmarkPhone } from './securePhone';
import { useBiometricLogin } from './useBiometricLogin';

/** The settings for the secure phone and the biometric login, and the button to close the account. */
export default function SecurityAndPrivacyScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>(); // loosely typed: two stacks contain this screen
  const secondFactor = useRef<SecondFactorModalHandle>(null);
  const [isSecure, setSecure] = useState(false);
  const { loading, waitFor } = useLoading();
  const sheets = useSheets<'securePhone' | 'delete' | 'deleted'>();
  const login = useBiometricLogin();

  async function askAboutPhone() {
    setSecure(await SecurePhoneService.needsNoCode());
    sheets.show('securePhone');
  }

  async function changePhone() {
    sheets.close();
    await modalsGone();
    if (isSecure) await unmarkPhone(navigation);
    else await markPhoneSecure(navigation, async () => secondFactor.current?.getToken());
  }

  function askAboutAccount() {
    Analytics.track(Events.INTENTION_CLOSE_ACCOUNT);
    sheets.show('delete');
  }

  async function deleteAccount() {
    Analytics.track(Events.ACTION_CLOSE_ACCOUNT);
    sheets.close();
    await modalsGone();
    await closeAccount(() => sheets.show('deleted'));
  }

  return (
    <>
      <ContainerParent loading={loading || login.loading} testID="SecurityAndPrivacyScreen">
        <BorderRadiusCard customStyle={styles.body}>
          <ScrollView contentContainerStyle={styles.page}>
            <TileRow
              title={getText('moreInformation.securePhoneLabel')}
              drawing={<AppPicture name="tecno" size={24} />}
              onPress={askAboutPhone}
            />
            {login.biometry ? (
              <SwitchItem
                didi={login.biometry === 'face' ? 'face_id' : 'finger_print'}
                title={getText(
                  login.biometry === 'face'
                    ? 'biometricLogin.unlockWithFaceID'
                    : 'biometricLogin.unlockWithTouchID',
                )}
                active={login.active}
                onToogle={login.toggle}
              />
            ) : null}
            <View style={styles.gap} />
            <MyButton
              accessibilityLabel={getText('actions.deleteAccount')}
              backgroundColor={Colors.white}
              component={
                <View style={styles.delete}>
                  <AppPicture name="trash" size={24} tintColor={Colors.error} />
                  <Title color={Colors.error} text={getText('actions.deleteAccount')} />
                </View>
              }
              onPressButton={askAboutAccount}
            />
          </ScrollView>
        </BorderRadiusCard>
      </ContainerParent>
      <SecurePhoneNotice
        visible={sheets.of('securePhone').visible}
        isSecure={isSecure}
        onClose={sheets.close}
        onConfirm={() => void waitFor(changePhone())}
      />
      <SecondFactorModal ref={secondFactor} />
      <ModalDeleteAccount
        visible={sheets.of('delete').visible}
        onPressClose={sheets.close}
        openConfirmModal={() => void waitFor(deleteAccount())}
      />
      <DeleteAccountSuccessModal {...sheets.of('deleted')} />
    </>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: Colors.white },
  page: { flexGrow: 1, paddingBottom: 16 },
  gap: { flexGrow: 1, minHeight: 24 },
  delete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
