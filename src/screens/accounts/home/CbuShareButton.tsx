import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { AccountDataModal } from '../alias/AccountDataModal';
import type { SheetHandle } from '../alias/SheetHandle';

/** Opens the account's data, to share them with somebody who wants to pay into it. */
export function CbuShareButton({ account }: { account: SavingAccount }) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Touchable
        accessibilityLabel={getText('actions.shareAliasCBU')}
        hitSlop={{ top: 18, right: 12, bottom: 8, left: 12 }}
        onPress={() => sheet.current?.show()}
        style={styles.pill}
        testID="CbuShareButton"
      >
        <TextView medium size={FontSizes.fontTabHome} color={Colors.white} text={getText('account.cbu')} />
        <Zivu name="share" size={12} color={Colors.white} />
      </Touchable>
      <AccountDataModal ref={sheet} account={account} />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 25,
    paddingHorizontal: 8,
    borderWidth: 2,
    borderColor: '#6680FF',
    borderRadius: 16,
  },
});
