import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Notice } from '@/components/layout/Notice';
import { CloseCross } from '@/components/modals/CloseCross';
import { ModalWithClose } from '@/components/modals/ModalWithClose';

type Props = {
  visible: boolean;
  onCancel: () => void;
  drawing: ReactNode;
  title: string;
  text: string;
  /** Whether the close button is above the sheet instead of inside. */
  isCrossOutside?: boolean;
  children: ReactNode;
  testID: string;
};

/** A sheet about something that customers arrange with the bank's staff, with the ways to reach them. */
export const CardNoticeModal = ({
  visible,
  onCancel,
  isCrossOutside = false,
  children,
  testID,
  ...notice
}: Props) => (
  <ModalWithClose
    visible={visible}
    onPressClose={onCancel}
    maxHeight="85%"
    hideCloseButton={!isCrossOutside}
    testID={testID}
  >
    {isCrossOutside ? null : (
      <View style={styles.cross}>
        <CloseCross onPress={onCancel} />
      </View>
    )}
    <Notice {...notice}>{children}</Notice>
  </ModalWithClose>
);

const styles = StyleSheet.create({ cross: { alignItems: 'flex-end' } });
