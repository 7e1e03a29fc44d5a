import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

type Props = { face: ReactNode; loading: boolean; testID: string; children: ReactNode };

/** The layout of a debit card's page: the card on blue, and below it the actions on white. */
export const DebitCardPage = ({ face, loading, testID, children }: Props) => (
  <ContainerParent loading={loading} withPaddingBottom={false} testID={testID}>
    <ScrollView style={styles.blue} contentContainerStyle={styles.page}>
      <View style={styles.face}>{face}</View>
      <BorderRadiusCard style={styles.ground} customStyle={styles.paper}>
        {children}
      </BorderRadiusCard>
    </ScrollView>
  </ContainerParent>
);

const styles = StyleSheet.create({
  blue: { backgroundColor: Colors.dodgerBlue },
  page: { flexGrow: 1, paddingTop: 4 },
  /** The card adds 4 for its shadow, so it is 16 away from the screen's edges. */
  face: { paddingHorizontal: 12 },
  ground: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', marginTop: 12 },
  paper: {
    gap: 24,
    padding: 16,
    paddingTop: 16,
    paddingBottom: END_ROOM,
    backgroundColor: Colors.newBackgroundGrey,
  },
});
