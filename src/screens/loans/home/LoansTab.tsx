import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { END_ROOM } from '@/theme/endRoom';

type Props = {
  children: readonly ReactNode[];
  /** The text for an empty list, shown above `action`. */
  empty: string | undefined;
  action?: ReactNode;
};

export const LoansTab = ({ children, empty, action }: Props) => (
  <View style={styles.list}>
    {children.length === 0 && empty ? (
      <>
        <BodyText align="center" text={empty} style={styles.empty} />
        {action}
      </>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16, paddingBottom: END_ROOM },
  empty: { marginVertical: 16 },
});
