import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountDataSheet } from '@/components/accounts/AccountDataSheet';
import { accountData } from '@/components/accounts/accountData';
import { Pressable } from '@/components/buttons/Pressable';
import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { AmountComponent } from '@/components/texts/AmountComponent';
import { SecondLine } from '@/components/texts/SecondLine';
import { CardGenericWidth } from '@/constants/Constants';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

type Props = {
  account: SavingAccount;
  /** Whether to mask the amount. */
  hidden?: boolean | undefined;
  onPressCard?: (() => void) | undefined;
  disabledTouch?: boolean | undefined;
  shareEnabled?: boolean | undefined;
};

const inFours = (cbu: string) => cbu.replace(/\d{4}(?=\d)/g, '$& ');

/** A card for a savings account: its alias or number, its balance and its interest rate. */
export function AccountComponent({
  account,
  hidden = false,
  onPressCard = noop,
  disabledTouch = false,
  shareEnabled = true,
}: Props) {
  const [sharing, setSharing] = useState(false);
  const { answer: rate } = useAnswer({
    about: account.cbu,
    ask: async () =>
      isArsCurrencyCode(account.currency) ? SavingAccountService.getPaidAccountRate() : undefined,
  });
  const details = accountData(account).map((row) => ({ ...row, shareable: false }));
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        disabled={disabledTouch}
        onPress={onPressCard}
        style={styles.area}
      >
        <View style={shareEnabled && styles.besideShare}>
          {account.alias ? (
            <>
              <SecondLine color={Colors.mineShaft} text={`${getText('account.alias')}: ${account.alias}`} />
              <SecondLine
                color={Colors.mineShaft}
                text={`${getText('account.cbu')}: ${inFours(account.cbu)}`}
              />
            </>
          ) : (
            <SecondLine color={Colors.mineShaft} text={`N° ${account.numberAccount}`} />
          )}
        </View>
        <View>
          <AmountComponent
            bold
            amount={account.countableBalance}
            symbol={hidden ? '' : account.symbol}
            hidden={hidden}
            fontSize={FontSizes.fontTitle}
            fontColor={Colors.mineShaft}
          />
          <SecondLine
            color={Colors.mineShaft}
            text={rate === undefined ? ' ' : getText('account.paidAccountRate', { rate })}
          />
        </View>
      </Pressable>
      {shareEnabled ? (
        <Touchable
          accessibilityLabel={getText('actions.shareAliasCBU')}
          onPress={() => setSharing(true)}
          style={styles.share}
        >
          <AppPicture name="android_share_v_2" size={30} tintColor={Colors.dodgerBlue} />
        </Touchable>
      ) : null}
      <AccountDataSheet visible={sharing} details={details} onClose={() => setSharing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CardGenericWidth.width,
    maxWidth: '100%',
    minHeight: 140,
    borderRadius: 8,
    backgroundColor: '#dedede',
  },
  area: { flexGrow: 1, justifyContent: 'space-between', gap: 12, padding: 16 },
  besideShare: { paddingRight: 40 },
  share: { position: 'absolute', top: 4, right: 4, padding: 8 },
});
