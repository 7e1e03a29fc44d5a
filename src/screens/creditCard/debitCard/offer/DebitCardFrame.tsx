import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CardPlate } from '@/components/cards/CardPlate';
import { cardFace } from '@/theme/drawings/cardFace';

/** A blank card with a text or buttons on it, in place of a debit card that the customer doesn't have yet. */
export const DebitCardFrame = ({ children }: { children: ReactNode }) => (
  <CardPlate face={cardFace('plain', { height: 190 })} style={styles.frame}>
    {children}
  </CardPlate>
);

const styles = StyleSheet.create({
  frame: { minHeight: 190, justifyContent: 'center' },
});
