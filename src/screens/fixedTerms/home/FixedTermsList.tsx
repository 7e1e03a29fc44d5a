import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText } from '@/components';
import { getText } from '@/i18n/getText';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import { FixedTermCard } from './FixedTermCard';

type Props = {
  deposits: readonly FixedTerm[];
  /** The text for an empty list. */
  empty: string;
  onNew: () => void;
  onShow: (deposit: FixedTerm) => void;
};

export const FixedTermsList = ({ deposits, empty, onNew, onShow }: Props) => (
  <View style={styles.list}>
    {deposits.map((deposit, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: deposits may come without an `id`
      <FixedTermCard key={index} fixedTerm={deposit} showDetailsModal={() => onShow(deposit)} />
    ))}
    {deposits.length === 0 ? (
      <View style={styles.empty}>
        <BodyText align="center" text={empty} />
        <LinkText
          align="center"
          color={Colors.brandBlue}
          text={getText('fixedTerms.pendings.newFixedTerms')}
          onPress={onNew}
        />
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16, paddingBottom: END_ROOM },
  empty: { gap: 16, paddingVertical: 32 },
});
