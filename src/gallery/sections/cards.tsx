import { ScrollView, StyleSheet, View } from 'react-native';

import { CreditCardBase } from '@/components/cards/CreditCardBase';
import { getFontColor } from '@/components/cards/getFontColor';
import { MiniCardImage } from '@/components/cards/MiniCardImage';
import { NewCreditCardBase } from '@/components/cards/NewCreditCardBase';
import { AppPicture } from '@/components/drawings/AppPicture';
import { CreditCardInfo } from '@/components/older/CreditCardInfo';
import { CreditCardRequestSection } from '@/components/older/CreditCardRequestSection';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { CardSegment } from '@/constants/CardSegment';
import { Colors } from '@/theme/Colors';

const segments = Object.values(CardSegment);
const small = ['mini-green', 'mini-gold', 'mini-platinum', 'mini-black', 'MiniTC-Inhabilitada'] as const;

const Words = ({ color }: { color: string }) => (
  <>
    <TextView semiBold color={color} text="**** ****** *1006" />
    <BodyText color={color} text="Consumos al 12/11" />
  </>
);

export default function Section() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {segments.map((segment) => (
        <CreditCardBase key={segment} segment={segment}>
          <Words color={getFontColor(segment)} />
        </CreditCardBase>
      ))}
      <CreditCardBase isInactiveCard>
        <Words color={Colors.white} />
      </CreditCardBase>
      {segments.map((segment) => (
        <NewCreditCardBase key={segment} segment={segment}>
          <Words color={Colors.white} />
        </NewCreditCardBase>
      ))}
      <CreditCardRequestSection price={{ value: 6900, currency: 'ARS' }} description="Plan Mensual Green" />
      <View style={styles.info}>
        <CreditCardInfo retryButton title="Tarjeta de Crédito no está disponible." />
      </View>
      <View style={styles.row}>
        {segments.map((segment) => (
          <MiniCardImage key={segment} isCreditCard segment={segment} lastDigits="1006" />
        ))}
        <MiniCardImage isCreditCard isInactiveCard lastDigits="1006" />
        <MiniCardImage lastDigits="2688" />
        <MiniCardImage styleDisabled lastDigits="2688" />
        <MiniCardImage isCACard />
      </View>
      <View style={styles.row}>
        {small.map((name) => (
          <AppPicture key={name} name={name} width={60} height={38} />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12, alignItems: 'center', backgroundColor: Colors.dodgerBlue },
  info: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
