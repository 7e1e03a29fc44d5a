import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { announced } from '@/components/layout/announced';
import { CHAT_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import type { checkFixedTermAmount } from './checkFixedTermAmount';

type Props = {
  check: ReturnType<typeof checkFixedTermAmount>;
  symbol: string;
  limit: number;
  running: number;
};

/** Says what is wrong with an amount. If it exceeds the limit, pressing the text opens the chat for help. */
export function AmountWarnings({ check, symbol, limit, running }: Props) {
  const warnings = [
    check.belowMinimum && getText('fixedTerms.titleSimulateFixedTerms', { symbol }),
    check.overBalance && !check.aboveMaximum && getText('fixedTerms.pendings.noFounds'),
    check.overLimit &&
      getText('fixedTerms.pendings.exceedsAmount', {
        formattedTemporaryLimit: Formatter.currency(limit),
        available: Formatter.currency(Math.max(limit - running, 0)),
      }),
    check.aboveMaximum && getText('fixedTerms.pendings.invalidAmount', { currency: symbol }),
  ].filter((text) => text !== false);
  return (
    <View {...announced} style={styles.warnings}>
      {warnings.map((text) => (
        <BodyText
          key={text}
          align="center"
          color={Colors.banelcoRed}
          text={text}
          onPress={check.overLimit ? () => void openUrl(CHAT_URL) : undefined}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ warnings: { gap: 8, marginTop: 16 } });
