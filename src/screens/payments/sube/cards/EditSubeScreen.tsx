import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AppPicture, BodyText, BorderRadiusCard, ContainerParent, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

import type { SubeScreenProps } from '../SubeStackParams';

/** The saved cards, each to be forgotten with a touch and a question. */
export function EditSubeScreen({ navigation }: SubeScreenProps<'EditSubeScreen'>) {
  const subes = useStore(({ app }) => app.subes) ?? [];
  const [loading, setLoading] = useState(false);

  async function remove(card: SubeCard) {
    setLoading(true);
    try {
      await SubeService.deleteCard(card);
      const left = subes.filter(({ cardNumber }) => cardNumber !== card.cardNumber);
      AppActions.setSubes({ subes: left });
      if (left.length === 0) navigation.goBack();
    } catch {
      showGenericError();
    }
    setLoading(false);
  }
  function ask(card: SubeCard) {
    Message.current?.show(
      getText('sube.deleteCardMessage', { card: card.cardOwnerFullName }),
      getText('sube.subeCardNumber', { card: Formatter.maskSube(card.cardNumber) }),
      noop,
      () => void remove(card),
      false,
      getText('sube.deleteLabel'),
    );
  }

  return (
    <ContainerParent loading={loading} testID="EditSubeScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.list}>
          {subes.map((card) => (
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
          {subes.length === 0 ? <BodyText align="center" text={getText('sube.noSubeEntered')} /> : null}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  number: { fontSize: FontSizes.fontMin, color: Colors.newGray },
});
