import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Detail, MyModal, TextView } from '@/components';
import { type AccountDataRow, accountData, accountDataText } from '@/components/accounts/accountData';
import { getText } from '@/i18n/getText';
import { shareText } from '@/platform/share';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { timeout } from '@/utils/wait';

import type { SheetHandle } from './SheetHandle';

type Props = { account: SavingAccount; ref?: Ref<SheetHandle> };

/** What somebody needs to pay into the account, to be sent whole or value by value. */
export function AccountDataModal({ account, ref }: Props) {
  const [showModal, setShowModal] = useState(false);
  const [details, setDetails] = useState<AccountDataRow[]>([]);
  const hide = () => setShowModal(false);

  useImperativeHandle(ref, () => ({
    show() {
      setDetails(accountData(account, SessionStore.alias[account.cbu]));
      setShowModal(true);
    },
    hide,
  }));

  async function shareAll() {
    hide();
    await timeout(1000);
    await shareText(accountDataText(details));
  }

  return (
    <MyModal
      visible={showModal}
      handleCancel={hide}
      confirmButtonLabel={getText('share')}
      confirmButtonAction={() => void shareAll()}
      testID="AccountDataModal"
    >
      <TextView
        semiBold
        align="center"
        accessibilityRole="header"
        color={Colors.mineShaft}
        text={getText('share')}
      />
      <View style={styles.details}>
        {details.map(({ label, value, shareable }) => (
          <Detail
            key={label}
            label={label}
            value={value}
            {...(shareable && { didi: 'share', onPress: (text: string) => void shareText(text) })}
          />
        ))}
      </View>
      <TextView
        align="center"
        size={FontSizes.fontMin}
        color={Colors.newGray}
        text={SessionStore.help.transfersHelp}
        style={styles.help}
      />
    </MyModal>
  );
}

const styles = StyleSheet.create({
  details: { gap: 16, marginTop: 16 },
  help: { marginTop: 24, marginBottom: 16 },
});
