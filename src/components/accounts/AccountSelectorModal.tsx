import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2 } from '@/components/lists/ListItem2';
import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { accountRows, type InvestmentAccount } from './accountRows';

type Props = {
  visible: boolean;
  /** Index of the marked row. */
  selectedAccount?: number | undefined;
  onClose: () => void;
  /** Called when a row is pressed. The sheet stays open until its parent closes it. */
  onPressAccount: (account: SavingAccount | InvestmentAccount, index: number) => void;
  /** Whether to leave out the investment account. */
  isDeleteMep?: boolean | undefined;
};

/** A sheet to choose one of the customer's accounts, which shows their balances. */
export function AccountSelectorModal({
  visible,
  selectedAccount,
  onClose,
  onPressAccount,
  isDeleteMep = false,
}: Props) {
  const { isVisible } = use(UserPreferencesContext);
  const accounts = useStore((state) => state.app.accounts);
  const mep = useStore((state) => state.app.mep);
  const rows = accountRows(accounts, { mep: isDeleteMep ? undefined : mep, amountsVisible: isVisible });
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="AccountSelectorModal">
      <Heading
        accessibilityRole="header"
        text={getText('accountMovements.selectAnAccount')}
        style={styles.title}
      />
      {rows.map(({ title, subtitle, didi, raw }, index) => {
        const isSelected = index === selectedAccount;
        return (
          <ListItem2
            key={'cbu' in raw ? raw.cbu : raw.currency}
            title={title}
            subtitle={subtitle}
            subtitleStyle={styles.subtitle}
            left={
              <View style={[styles.picture, isSelected && styles.marked]}>
                <AppPicture name={didi} size={48} />
              </View>
            }
            onPress={() => onPressAccount(raw, index)}
            style={isSelected && { backgroundColor: Colors.inputBackgroundGray }}
            testID={raw.currency}
          />
        );
      })}
      <View style={styles.end} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingVertical: 12 },
  subtitle: { fontSize: FontSizes.fontMin, color: Colors.greenGoal2 },
  picture: { padding: 2, borderWidth: 2, borderColor: Colors.transparent, borderRadius: 28 },
  marked: { borderColor: Colors.newGreen },
  end: { height: 40 },
});
