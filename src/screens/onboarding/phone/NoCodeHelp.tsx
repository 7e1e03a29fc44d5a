import { StyleSheet, View } from 'react-native';

import { LinkText, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { Resends } from './Resends';
import { SupportOffer } from './SupportOffer';

type Props = {
  /** How often the code was sent again to a customer. `undefined` for somebody who forgot the password or user name. */
  resends: number | undefined;
  onRetry: () => void;
};

const small = { size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** Help when no code has arrived: the link to get another one, or to the bank's support after too many. */
export function NoCodeHelp({ resends, onRetry }: Props) {
  if (resends !== undefined && resends >= Resends.allowed) return <SupportOffer />;
  return (
    <View style={styles.content}>
      <TextView semiBold align="center" {...small} text={getText('OB.stepValidationSms.resendQuestion')} />
      {resends === undefined ? (
        <TextView align="center" {...small} text={getText('OB.stepValidationSms.resendQuestionForgot')} />
      ) : (
        <TextView {...small} text={getText('OB.stepValidationSms.resendQuestionCheck')} />
      )}
      <LinkText semiBold text={getText('retry')} onPress={onRetry} style={styles.link} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8 },
  link: { padding: 12 },
});
