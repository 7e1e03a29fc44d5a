import { StyleSheet, View, type ViewStyle } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import type { FormattedAccount } from '@/utils/formatAccount';
import { noop } from '@/utils/noop';

type Props = {
  account: Pick<FormattedAccount, 'number' | 'amount' | 'symbol'>;
  size?: ViewStyle;
  onPress?: () => void;
  /** Despite its name, `true` shows the link that changes the account. */
  disabledChange?: boolean;
};

/** The account that money is taken from, with its balance. */
export function SelectedAccount({
  account,
  size = { width: '100%', minHeight: 70 },
  onPress = noop,
  disabledChange = false,
}: Props) {
  const { number, amount, symbol } = account;
  return (
    <View style={[GlobalStyles.card, styles.card, size]}>
      <BodyText color={Colors.warmGray} text={`${getText('fixedTerms.selectedAccount.account')} ${number}`} />
      <View style={styles.row}>
        <BodyText
          bold
          color={Colors.warmGray}
          text={`${getText('fixedTerms.selectedAccount.credit')} ${Formatter.currency(amount, symbol)}`}
        />
        {disabledChange ? (
          <BodyText
            color={Colors.dodgerBlue}
            text={getText('fixedTerms.selectedAccount.changeCurrentAcount')}
            onPress={onPress}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', gap: 4, padding: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
});
