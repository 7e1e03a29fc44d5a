import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, MyButton, Title } from '@/components';
import { CloseCross } from '@/components/modals/CloseCross';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { AccountDataRow } from './AccountDataRow';

const steps = [1, 2, 3, 4, 5] as const;

/** Explains how to pay money into the account: cash at an ATM, or a transfer. Shows the account's data to share. */
export function WaysToEnterMoney({ onClose }: { onClose: () => void }) {
  const account = useStore(({ app }) => app.accounts[0]);
  return (
    <View style={styles.page}>
      <CloseCross onPress={onClose} />
      <View>
        <Heading accessibilityRole="header" text={getText('debit.modalEnterMoney.title1')} />
        <BodyText text={getText('debit.modalEnterMoney.subtitle1')} />
      </View>
      <View>
        <Title accessibilityRole="header" text={getText('debit.modalEnterMoney.title2')} />
        <BodyText text={getText('debit.modalEnterMoney.subtitle2')} />
        <View style={styles.steps}>
          {steps.map((step) => (
            <BodyText key={step} text={getText(`debit.modalEnterMoney.detail${step}`)} />
          ))}
        </View>
      </View>
      <View>
        <Title accessibilityRole="header" text={getText('debit.modalEnterMoney.title3')} />
        <BodyText text={getText('debit.modalEnterMoney.subtitle3')} />
      </View>
      {account ? (
        <View style={[GlobalStyles.card, styles.data]}>
          {account.alias ? <AccountDataRow title={getText('account.alias')} value={account.alias} /> : null}
          {account.cbu ? <AccountDataRow title={getText('account.cbu')} value={account.cbu} /> : null}
        </View>
      ) : null}
      <MyButton label={getText('ok')} onPressButton={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  steps: { gap: 4, marginTop: 8 },
  data: { gap: 8, padding: 16 },
});
