import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components';

import { FciDidiComponent } from '../FciDidiComponent';

type Props = { species?: string | undefined; name?: string | undefined; children?: ReactNode };

/** The picture and the name of the fund that a page is about. */
export const FundHead = ({ species = '', name = '', children }: Props) => (
  <View style={styles.head}>
    <FciDidiComponent name={species} size={48} />
    <Heading text={name} style={styles.name} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
