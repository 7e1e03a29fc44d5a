import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

import type { PhoneProof } from '../hooks/usePhoneProof';
import { ForgotNoticeModal } from './ForgotNoticeModal';
import { ValidateModal } from './ValidateModal';

type Props = {
  /** Says which data to fill in, and what the customer gets. */
  text: string;
  proof: PhoneProof;
  loading: boolean;
  /** Whether the fields are filled in. */
  ready: boolean;
  testID: string;
  children: ReactNode;
};

/** The layout of both recovery pages: it asks who the customer is, and offers to send a code to their phone. */
export const ForgotPage = ({ text, proof, loading, ready, testID, children }: Props) => (
  <ContainerParent testID={testID} loading={proof.loading || loading}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Heading text={text} />
      <View style={styles.fields}>{children}</View>
    </ScrollView>
    <View style={styles.footer}>
      <MyButton
        label={getText('forgot.send')}
        disabled={!ready}
        onPressButton={() => void proof.identify()}
        testID={`${testID}.buttonSend`}
      />
    </View>
    <ValidateModal
      visible={proof.phone !== undefined}
      hiddenPhone={proof.phone}
      sendSms={() => void proof.sendCode()}
      onClose={proof.closePhone}
    />
    <ForgotNoticeModal notice={proof.notice} onClose={proof.closeNotice} />
  </ContainerParent>
);

const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 24 },
  fields: { gap: 16, marginTop: 24 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
