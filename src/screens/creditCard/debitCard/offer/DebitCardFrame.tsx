import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CardPlate } from '@/components/cards/CardPlate';
import { cardFace } from '@/theme/drawings/cardFace';

/** A debit card that isn't there yet, with what there is to say about it. */
export const DebitCardFrame = ({ children }: { children: ReactNode }) => (
  <CardPlate face={cardFace('plain', { height: 190 })} style={styles.frame}>
    {children}
  </CardPlate>
);

const styles = StyleSheet.create({
  frame: { minHeight: 190, justifyContent: 'center' },
});
