import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';

import { ModalBase } from './ModalBase';
import { Sheet } from './Sheet';

type Props = { show: boolean; backgroundColor?: string | null | undefined; children?: ReactNode };

/** A plain sheet that only its parent closes. New code takes `BottomModal`. */
export function BottomSheetModal({ show, backgroundColor, children }: Props) {
  return (
    <ModalBase visible={show}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.window}>
        <Sheet grabBar={false} backgroundColor={backgroundColor ?? Colors.veryLightGrey} style={styles.sheet}>
          {children}
        </Sheet>
      </ScrollView>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 1, justifyContent: 'flex-end' },
  sheet: { alignItems: 'center' },
});
