import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { keepFocus } from '@/components/inputs/keepFocus';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { LinkText } from '@/components/texts/LinkText';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';

import { SecondFactorCodeInput } from './SecondFactorCodeInput';

const LENGTH = 8;

type Props = {
  visible: boolean;
  code: string;
  onCodeChange: (code: string) => void;
  /** Whether to cover the page with a loader, so that nothing can be pressed. */
  loading: boolean;
  /** Absent while an operation is on its way to the bank: then the customer can't leave the page. */
  onBack: (() => void) | undefined;
  onResend: () => void;
  onConfirm: () => void;
  testID: string;
  /** Further choices, shown below the code. */
  children?: ReactNode;
};

/** A full-screen page to type the code from the e-mail. */
export function EnterCodePage({
  visible,
  code,
  onCodeChange,
  loading,
  onBack,
  onResend,
  onConfirm,
  testID,
  children,
}: Props) {
  const title = getText('moreInformation.securePhone');
  return (
    <ModalBase visible={visible} onClose={onBack} label={title} testID={testID}>
      <Glide way="sheet" style={styles.fill}>
        <ContainerParent withPaddingTop loading={loading} testID="SecondFactorModal">
          <View style={styles.header}>
            <Touchable
              accessibilityLabel={getText('goBack')}
              onPress={onBack}
              style={styles.corner}
              testID={`${testID}.back`}
            >
              <AppPicture name="back_didi" size={24} />
            </Touchable>
            <Title
              accessibilityRole="header"
              align="center"
              maxFontSizeMultiplier={1.3}
              text={title}
              style={styles.fill}
            />
            <View style={styles.corner} />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Heading
              align="center"
              text={getText('moreInformation.enterEmailCodeTitle')}
              style={styles.title}
            />
            <SecondFactorCodeInput length={LENGTH} onCodeChange={onCodeChange} />
            <SecondLine align="center" text={getText('moreInformation.enterCode')} style={styles.hint} />
            <View style={styles.resend}>
              <BodyText align="center" text={getText('moreInformation.sendAgainLabel')} />
              <LinkText
                {...keepFocus}
                semiBold
                text={getText('moreInformation.sendAgainAction')}
                onPress={onResend}
                style={styles.link}
              />
            </View>
            {children}
          </ScrollView>
          <View style={styles.footer}>
            <MyButton
              label={getText('confirm')}
              disabled={code.length < LENGTH}
              onPressButton={onConfirm}
              testID="SecondFactorModal.confirmButton"
            />
          </View>
        </ContainerParent>
      </Glide>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  corner: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  title: { marginBottom: 24 },
  hint: { marginTop: 12 },
  resend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    marginTop: 4,
    marginBottom: 20,
  },
  link: { paddingVertical: 12 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
