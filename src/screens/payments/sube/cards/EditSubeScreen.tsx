import { ScrollView, StyleSheet } from 'react-native';

import { AppPicture, BodyText, BorderRadiusCard, ContainerParent, ListItem2, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import type { SubeCard } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

import type { SubeScreenProps } from '../SubeStackParams';
import { useSubeCards } from '../useSubeCards';
import { removeCard } from './removeCard';

/** The saved cards, each to be forgotten with a touch and a question. */
export function EditSubeScreen({ navigation }: SubeScreenProps<'EditSubeScreen'>) {
  const { answer: cards, loading, hasFailed, askAgain } = useSubeCards();
  const removal = useLoading();

  const goOn = () => cards?.length === 1 && backFrom(navigation)();
  function ask(card: SubeCard) {
    showMessageInfo(
      getText('sube.subeCardNumber', { card: Formatter.maskSube(card.cardNumber) }),
      getText('sube.deleteCardMessage', { card: card.cardOwnerFullName }),
      noop,
      () => void removal.waitFor(removeCard(card, goOn)),
      false,
      getText('sube.deleteLabel'),
    );
  }

  return (
    <ContainerParent loading={loading || removal.loading} testID="EditSubeScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.list}>
          {cards?.map((card) => (
            <ListItem2
              key={card.cardNumber}
              title={card.cardOwnerFullName}
              subtitle={Formatter.maskSube(card.cardNumber)}
              subtitleStyle={styles.number}
              right={<AppPicture name="close" size={14} />}
              onPress={() => ask(card)}
              style={GlobalStyles.card}
            />
          ))}
          {cards?.length === 0 ? <BodyText align="center" text={getText('sube.noSubeEntered')} /> : null}
          {hasFailed ? <RetryLink onPress={askAgain} /> : null}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  number: { fontSize: FontSizes.fontMin, color: Colors.newGray },
});
