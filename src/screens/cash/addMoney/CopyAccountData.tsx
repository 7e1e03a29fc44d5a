import { ScrollView, StyleSheet } from 'react-native';

import { BodyText, ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';
import { shareText } from '@/platform/share';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { AccountDataCard } from './AccountDataCard';

/** The page with the alias and the CBU that others need to transfer money to the customer. */
export function CopyAccountData() {
  const account = useStore(({ app }) => app.accounts[0]);
  const share = (text: string) => void shareText(text).catch(noop);
  const data = [
    { title: getText('account.alias'), value: account?.alias },
    { title: getText('account.cbu'), value: account?.cbu },
  ].flatMap(({ title, value }) => (value ? [{ title, value }] : []));
  return (
    <ContainerParent backgroundColor={Colors.cardBackgroundGray} testID="CopyAccountData">
      <ScrollView contentContainerStyle={styles.page}>
        <BodyText text={getText(data.length > 0 ? 'copyAccountData.detail' : 'noData')} />
        {data.map(({ title, value }) => (
          <AccountDataCard key={title} title={title} toCopy={value} onPress={() => share(value)} />
        ))}
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16, paddingTop: 24 } });
