import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainerParent, FocusAwareStatusBar, PageTitle, TextView, VerifyPhoneModal } from '@/components';
import { CodeFrame } from '@/components/cameras/CodeFrame';
import { CodeScanner } from '@/components/cameras/CodeScanner';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CircleDidiButton } from '@/navigation/done/CircleDidiButton';
import { goHome } from '@/navigation/goHome';
import { HoldBack } from '@/navigation/HoldBack';
import { resetTo } from '@/navigation/resetTo';
import { showWalletOff } from '@/navigation/showWalletOff';
import { Analytics } from '@/services/Analytics';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { ModoScreenProps } from '../ModoStackParams';
import { openWallet } from '../openWallet';
import { TextWithDidiModo } from '../TextWithDidiModo';
import { useWalletUser } from '../useWalletUser';
import { GlassButton } from './GlassButton';

/** Below this window height, the buttons move down to make room for the text under the square. */
const LOW = 640;

/** Scans a shop's QR code. Any code is read: the wallet says whether it can be paid. */
export function QrScanner({ navigation }: ModoScreenProps<'QrScanner'>) {
  const { top } = useSafeAreaInsets();
  const isLow = useWindowDimensions().height < LOW;
  const isFocused = useIsFocused();
  const { accessToken } = useWalletUser();
  const [isLit, setIsLit] = useState(false);
  const isBarcodeRead = useRef(false);

  // A deep link opens this screen without the checks of the home's button, and without signing in to the wallet.
  const isOpen = useFlowGate(FlowTypes.MODO_QR, showWalletOff);
  const hasPhone = useStore(({ app }) => app.validatedPhone);
  useEffect(() => {
    if (isOpen && hasPhone && !accessToken) openWallet();
  }, [isOpen, hasPhone, accessToken]);

  function read(data: string) {
    if (!data || isBarcodeRead.current) return;
    isBarcodeRead.current = true;
    resetTo(navigation, [{ name: 'EnterAmountToPayScreen', params: { data } }]);
  }
  function showCards() {
    Analytics.track(Events.MODO.ACCION_VER_MEDIOS_DE_PAGO_QR);
    resetTo(navigation, [{ name: 'ManageCardsScreen' }]);
  }

  return (
    <ContainerParent
      withPaddingBottom={false}
      loading={isOpen === undefined && !accessToken}
      backgroundColor={Colors.darkGray}
      testID="QrScanner"
    >
      <HoldBack while onBack={goHome} />
      <FocusAwareStatusBar backgroundColor={Colors.darkGray} />
      {isFocused && accessToken ? (
        <CodeScanner readsEveryKind onCode={read} isLit={isLit}>
          <CodeFrame>
            <TextView {...words} medium text={getText('modo.focusTheCodeInsideTheSquare')} />
          </CodeFrame>
        </CodeScanner>
      ) : null}
      <View style={[styles.head, { top: Math.max(40, top + 8) }]}>
        <View style={styles.title}>
          <CircleDidiButton
            uri="back_didi"
            size={40}
            tintColor={Colors.white}
            backgroundColor="rgba(255, 255, 255, 0.16)"
            label={getText('goBack')}
            onPress={goHome}
            containerStyle={styles.back}
          />
          <PageTitle {...words} semiBold text={getText('modo.scanToPay')} />
        </View>
        <GlassButton label={getText('modo.linkedCards')} onPress={showCards} />
      </View>
      <View style={[styles.foot, isLow && styles.lowFoot]}>
        <GlassButton label={getText('modo.flashOn')} didi="lintern" onPress={() => setIsLit(!isLit)} />
        <TextWithDidiModo style={null} color={Colors.white} />
      </View>
      <VerifyPhoneModal
        validationModo
        skips="0"
        visible={isFocused && isOpen === true && !hasPhone}
        onClose={() => navigation.isFocused() && goHome()}
      />
    </ContainerParent>
  );
}

/** These texts grow less with large letters: the camera's picture has little room for them. */
const words = { align: 'center', size: 14, color: Colors.white, maxFontSizeMultiplier: 1.3 } as const;

const styles = StyleSheet.create({
  head: { position: 'absolute', left: 16, right: 16, alignItems: 'center', gap: 20 },
  title: { alignSelf: 'stretch', minHeight: 40, justifyContent: 'center', paddingHorizontal: 48 },
  back: { position: 'absolute', left: 0, top: 0 },
  foot: { position: 'absolute', left: 16, right: 16, bottom: 50, alignItems: 'center', gap: 32 },
  lowFoot: { bottom: 24, gap: 12 },
});
