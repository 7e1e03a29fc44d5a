import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Loader, TextView, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardMovement, CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { CreditCardNavigation } from '../CreditCardStackParams';
import { CardMovementRow } from './CardMovementRow';

type Card = { token?: string | undefined; detail?: CreditCardDetail | undefined };

type Props = Card & {
  title: string;
  movements?: readonly CardMovement[];
  /** Opens the page with all purchases. Without it there is no link. */
  onPressAll?: () => void;
  isInactiveCard?: boolean;
  loading?: boolean;
};

/** Shown in place of a cancelled card's purchases, which are only in its statements. */
function InactiveCardMovements({ token, detail }: Card) {
  const { navigate } = useNavigation<CreditCardNavigation>();
  return (
    <View style={styles.message}>
      <BodyText
        align="center"
        color={Colors.newGray}
        text={getText('creditCardWithoutConsumption.subtitle')}
      />
      {token && detail ? (
        <LinkText
          semiBold
          align="center"
          text={getText('creditCardRequest.seeMyStatement')}
          onPress={() => navigate('ShowStatementsScreen', { token, detail })}
        />
      ) : null}
    </View>
  );
}

/** A titled list of purchases, with a link to all of them. */
export function MovementsPreview({
  title,
  movements = [],
  onPressAll,
  isInactiveCard = false,
  token,
  detail,
  loading = false,
}: Props) {
  const isEmpty = movements.length === 0;
  return (
    <View style={styles.preview}>
      <View style={styles.header}>
        <Title
          accessibilityRole="header"
          align={isInactiveCard ? 'center' : 'left'}
          text={title}
          style={styles.title}
        />
        {onPressAll && !isInactiveCard && !isEmpty ? (
          <Touchable
            hitSlop={{ top: 20, right: 12, bottom: 8, left: 12 }}
            onPress={onPressAll}
            testID="MovementsPreview.buttonShowAll"
          >
            <TextView
              semiBold
              size={FontSizes.fontMin}
              color={Colors.dodgerBlue}
              text={getText('showAll').toUpperCase()}
            />
          </Touchable>
        ) : null}
      </View>
      {isInactiveCard ? (
        <InactiveCardMovements token={token} detail={detail} />
      ) : (
        movements.map((movement, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two purchases may be alike
          <CardMovementRow key={index} movement={movement} />
        ))
      )}
      {isEmpty && !isInactiveCard ? (
        <View style={[styles.message, loading && styles.coming]}>
          {loading ? (
            <Loader visible />
          ) : (
            <BodyText
              align="center"
              color={Colors.newGray}
              text={getText('creditCardMovements.noMovements')}
              testID="MovementsPreview.textNoMovements"
            />
          )}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { marginTop: 24 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 8 },
  title: { flex: 1 },
  message: { gap: 16, minHeight: 96, justifyContent: 'center', paddingVertical: 16 },
  /** While loading, the list is as high as three purchases. */
  coming: { minHeight: 159 },
});
