import { ScrollView, StyleSheet } from 'react-native';

import {
  AppPicture,
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  ModalFooterContainer,
  MyButton,
  Touchable,
  Zivu,
} from '@/components';
import { EnumCryptoTyCTypes } from '@/constants/EnumCrypto';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { CryptoService } from '@/services/CryptoService';
import { staying } from '@/store/ordersOnTheWay';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { useLoading } from '@/utils/useLoading';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { PoweredByPartner } from '../PoweredByPartner';
import { useInvokeService } from '../useInvokeService';

const types = Object.values(EnumCryptoTyCTypes);

/** Returns `true` to tell success from a failed call: the bank's own answer is empty. */
async function signTerms(): Promise<true> {
  await CryptoService.signTerms();
  return true;
}

/** The list of the three legal texts that the customer has to accept before their first purchase. */
export function CryptoTermsAndCondMainScreen({
  navigation,
  route: { params },
}: CryptoScreenProps<'CryptoTermsAndCondMainScreen'>) {
  const { agreedTerms, onContinue } = params;
  const { invoke: sign } = useInvokeService(signTerms);
  const { loading, waitFor } = useLoading();

  async function goOn() {
    if (!(await sign())) return;
    await onContinue();
    Analytics.track(Events.CRYPTO.ACCION_CREAR_ID_RIPIO);
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CryptoTermsAndCondMainScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <BodyText text={getText('crypto.terms.intro')} />
          {types.map((type) => (
            <Touchable
              key={type}
              onPress={() =>
                navigation.navigate('CryptoTermsAndCondDetailScreen', {
                  ...params,
                  type,
                  agreed: agreedTerms[type],
                })
              }
              style={styles.row}
              testID={`CryptoTermsAndCondMainScreen.button${type}`}
            >
              <BodyText style={styles.title} text={getText(`crypto.terms.rows.${type}`)} />
              {agreedTerms[type] ? (
                <AppPicture name="ic_check" size={16} accessibilityLabel={getText('crypto.terms.accepted')} />
              ) : (
                <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />
              )}
            </Touchable>
          ))}
          <PoweredByPartner style={styles.partner} />
        </ScrollView>
        <ModalFooterContainer>
          <MyButton
            label={getText('continue')}
            disabled={!types.every((type) => agreedTerms[type])}
            onPressButton={() => void waitFor(staying(goOn()))}
            testID="CryptoTermsAndCondMainScreen.buttonContinue"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  row: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  title: { flex: 1 },
  partner: { marginVertical: 8 },
});
