import { StyleSheet, View } from 'react-native';

import { Heading, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { copyAndTell } from '@/utils/copyAndTell';

import { CardAction } from './CardAction';

const NOTICE_ABOVE = 30;

type Props = {
  title: string;
  toCopy: string;
  /** Called to share the text. */
  onPress: () => void;
};

/** A card with the alias or the CBU of an account, to copy or share. */
export function AccountDataCard({ title, toCopy, onPress }: Props) {
  return (
    <View style={[GlobalStyles.card, styles.card]}>
      <View>
        <SecondLine text={title} />
        <Heading selectable text={toCopy.toUpperCase()} />
      </View>
      <View style={styles.actions}>
        <CardAction
          picture="copy"
          label={getText('copyAccountData.LowerCaseCopy')}
          about={title}
          onPress={() => void copyAndTell(toCopy, { place: NOTICE_ABOVE })}
        />
        <CardAction picture="share" label={getText('share')} about={title} onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, paddingBottom: 8 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
});
