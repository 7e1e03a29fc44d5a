import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { TextView, Touchable } from '@/components';
import { getText, type TextKey } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { AccountNavigation } from '../HomeStackParams';

type Props = {
  account: SavingAccount;
  text?: TextKey;
  textColor?: string;
  /** Colour of the ">" after the text. Default: `textColor`. */
  didiColor?: string;
};

/** A link to all movements of an account. */
export function MovementsLink({
  account,
  text = 'accountMovements.movements',
  textColor = Colors.white,
  didiColor = textColor,
}: Props) {
  const navigation = useNavigation<AccountNavigation>();
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={getText(text)}
      hitSlop={16}
      onPress={() => navigation.navigate('MovementsFilterScreen', { account, initialPageNumber: 1 })}
      style={styles.link}
      testID="movements"
    >
      <TextView semiBold size={FontSizes.eleven} color={textColor} text={getText(text)} />
      <TextView semiBold size={FontSizes.eleven} color={didiColor} text=">" />
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', gap: 4 } });
