import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Glide } from '@/components/modals/Glide';
import { Colors } from '@/theme/Colors';

import { useDoneParams } from './useDoneParams';

/** The card at the bottom of an `AnimatedDoneScreen`, which rises from the screen's edge. */
export function DoneScreenFooter({ children }: { children: ReactNode }) {
  const { invest } = useDoneParams();
  const { bottom } = useSafeAreaInsets();
  return (
    <Glide
      way="foot"
      style={[styles.card, invest !== undefined && styles.grey, { paddingBottom: 24 + bottom }]}
    >
      {children}
    </Glide>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  grey: { backgroundColor: Colors.newBackgroundGrey },
});
