import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { MovementsPreview } from './MovementsPreview';

/** The page with all purchases since the last statement closed. Those that aren't settled yet have their own list. */
export function CreditCardMovements({ route }: CreditCardScreenProps<'CreditCardMovements'>) {
  const { movements, card } = route.params;
  const { ars, usd } = card.detail.consumption;
  const pending = movements.filter((movement) => movement.pending === true);
  const settled = movements.filter((movement) => movement.pending === false);
  const small = { size: FontSizes.fontSubTitle, color: Colors.newGray };
  return (
    <ContainerParent withPaddingBottom={false} testID="CreditCardMovements">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <TextView {...small} text={`${card.name} - ${card.detail.mask?.slice(5) ?? ''}`} />
          <TextView
            {...small}
            text={getText('creditCardDetails.comsumptions', { date: Formatter.date(bankToday(), 'DD/MM') })}
          />
          <TextView
            semiBold
            size={FontSizes.twenty}
            color={Colors.mineShaft}
            text={`${Formatter.currency(ars.value, ars.currency)} / ${Formatter.currency(usd.value, usd.currency)}`}
          />
          <View style={styles.rule} />
          {pending.length > 0 ? (
            <MovementsPreview title={getText('creditCardMovements.pendingMovements')} movements={pending} />
          ) : null}
          <MovementsPreview title={getText('creditCardMovements.lastMovements')} movements={settled} />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: END_ROOM },
  rule: { height: 1, marginTop: 16, backgroundColor: '#cdcdcd' },
});
