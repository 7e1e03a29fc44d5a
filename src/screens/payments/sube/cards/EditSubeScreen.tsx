import { ScrollView, StyleSheet } from 'react-native';

import { AppPicture, BodyText, BorderRadiusCard, ContainerParent, ListItem2, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { ask } from '@/utils/ask';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import type { SubeScreenProps } from '../SubeStackParams';
import { removeCard } from './removeCard';

/** The list of saved cards. A press deletes one, after a question. */
export function EditSubeScreen({ navigation }: SubeScreenProps<'EditSubeScreen'>) {
  const { answer: cards, loading, hasFailed, askAgain } = useAnswer({ ask: SubeService.getCards });
  const removal = useLoading();

  const goOn = () => cards?.length === 1 && backFrom(navigation)();
  async function remove(card: SubeCard) {
    const isSure = await ask({
      title: getText('sube.deleteCardMessage', { card: card.cardOwnerFullName }),
      text: getText('sube.subeCardNumber', { card: Formatter.maskSube(card.cardNumber) }),
      yes: getText('sube.deleteLabel'),
    });
    if (isSure) await removal.waitFor(removeCard(card, goOn));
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
              onPress={() => void remove(card)}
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
