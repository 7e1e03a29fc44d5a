import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Zivu } from '@/components/drawings/Zivu';
import { SecondLine } from '@/components/texts/SecondLine';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type ContactDoneFooterProps = {
  title: string | undefined;
  contactName: string;
  bank: string;
  accountNumber: string;
  onFinish: (() => void) | undefined;
};

const oneCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export function ContactDoneFooter({
  title,
  contactName,
  bank,
  accountNumber,
  onFinish,
}: ContactDoneFooterProps) {
  return (
    <>
      <Title text={title} />
      <TextView bold size={FontSizes.fontBigMedium} color={Colors.mineShaft} text={contactName} />
      <View style={styles.account}>
        <Zivu name={`banco${bank.toUpperCase()}`} size={40} />
        <View style={styles.texts}>
          <Title text={oneCapital(bank)} />
          <SecondLine text={accountNumber} />
        </View>
      </View>
      <MyButton label={getText('finish')} onPressButton={onFinish} styles={styles.finish} />
    </>
  );
}

const styles = StyleSheet.create({
  account: { ...frame, flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, padding: 12 },
  texts: { flex: 1 },
  finish: { marginTop: 24 },
});
