import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Title, Zivu } from '@/components';
import { CHAT_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { SlideRow } from './SlideRow';

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <LinkText semiBold text={text} onPress={onPress} style={styles.link} />
);

/** Shown for a cancelled card without debt: links to its old statements, and to the bank's chat. */
export function CreditCardHistoryCarousel({ creditCard }: { creditCard: CreditCardModel }) {
  const { navigate } = useNavigation();
  const { token, detail } = creditCard;
  const seeHistory = () =>
    navigate('CreditCardStack', { screen: 'ShowStatementsScreen', params: { token, detail } });
  return (
    <SlideRow>
      <View style={[GlobalStyles.card, styles.slide]}>
        <View style={styles.words}>
          <Title bold text={getText('creditCardRequest.cardHistory')} />
          <BodyText text={getText('creditCardRequest.viewPaymentsAndStatements')} />
          <Link text={getText('creditCardRequest.viewHistory')} onPress={seeHistory} />
        </View>
        <Zivu name="summariesCrediCard" size={30} />
      </View>
      <View style={[GlobalStyles.card, styles.slide]}>
        <View style={styles.words}>
          <BodyText text={getText('creditCardRequest.itIsNoLongerAvailable')} />
          <Link text={getText('creditCardRequest.contact')} onPress={() => void openUrl(CHAT_URL)} />
        </View>
      </View>
    </SlideRow>
  );
}

const styles = StyleSheet.create({
  slide: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingBottom: 4 },
  words: { flex: 1 },
  link: { paddingVertical: 12 },
});
