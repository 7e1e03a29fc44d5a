import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Heading, MiniCardImage, SecondLine, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';

import { CardWidget } from './CardWidget';

type Props = {
  creditCard: CreditCardModel;
  title?: string;
  subtitle?: string;
  /** Whether the widget opens the page that tracks the delivery. */
  showButton?: boolean;
};

/** Tells the state of the customer's first card until the bank reports it as active. */
export function CreditCardTrackingWidget({ creditCard, title, subtitle, showButton = false }: Props) {
  const { navigate } = useNavigation();
  const follow = () =>
    navigate('CreditCardStack', { screen: 'CreditCardTrackingScreen', params: { card: creditCard } });
  const content = (
    <>
      <View style={styles.words}>
        {title ? <Heading text={title} /> : null}
        {subtitle ? <SecondLine text={subtitle} /> : null}
      </View>
      <View style={styles.side}>
        <MiniCardImage
          isCreditCard
          hideBottomText
          segment={creditCard.segment === 'BLACK' ? 'BLACK' : 'STANDARD'}
        />
        {showButton ? <Title color={Colors.dodgerBlue} text={getText('credit.trackingShipment')} /> : null}
      </View>
    </>
  );
  return (
    <CardWidget style={styles.box}>
      {showButton ? (
        <Touchable onPress={follow} style={styles.row}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
    </CardWidget>
  );
}

const styles = StyleSheet.create({
  box: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1, gap: 4 },
  side: { alignItems: 'center', gap: 8 },
});
