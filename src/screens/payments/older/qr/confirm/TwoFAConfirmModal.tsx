import { StyleSheet } from 'react-native';

import { AppPicture, CenterModal, Heading } from '@/components';
import { getText } from '@/i18n/getText';
import type { TwoFAType } from '@/services/TwoFA';

import { deviceFactors } from './deviceFactors';

/** A modal that tells for a moment that fingerprint, face or another check of the phone now confirms payments. */
export function TwoFAConfirmModal({ visible, twoFAType }: { visible: boolean; twoFAType: TwoFAType }) {
  const { label, confirmed } = deviceFactors[twoFAType];
  return (
    <CenterModal visible={visible} style={styles.box}>
      <AppPicture name="check" size={64} />
      <Heading align="center" text={getText(confirmed, { twoFAType: getText(label) })} />
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: 240,
    minHeight: 240,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
  },
});
