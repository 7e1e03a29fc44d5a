import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

import { ModalBase } from './ModalBase';
import { Sheet } from './Sheet';

type Props = { show: boolean; backgroundColor?: string | null | undefined; children?: ReactNode };

/** A plain sheet that only its parent closes. New code takes `BottomModal`. */
export function BottomSheetModal({ show, backgroundColor, children }: Props) {
  return (
    <ModalBase visible={show}>
      <View style={styles.window}>
        <Sheet grabBar={false} backgroundColor={backgroundColor ?? Colors.veryLightGrey} style={styles.sheet}>
          {children}
        </Sheet>
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  sheet: { alignItems: 'center' },
});
