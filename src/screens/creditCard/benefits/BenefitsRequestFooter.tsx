import { useNavigation } from '@react-navigation/native';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Heading, MyButton, Title } from '@/components';
import type { EnumCreditCardSegment, EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { BenefitSegment } from '@/services/CreditCardsService.types';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { useCardOfTier } from '@/store/useCardOfTier';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';

type Props = {
  title: string;
  amount: string;
  cardSegment: EnumCreditCardSegment;
  /** Default: a tier of which only the name is known. */
  cardType: BenefitSegment | undefined;
  isUpgrade: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
};

const OWNED: readonly (EnumCreditCardStatus | undefined)[] = [
  'APPROVED',
  'IN_PROGRESS',
  'PENDING_ACTIVATION',
];

/** A bar that stays visible, with the card's monthly price and the button to request it. */
export function BenefitsRequestFooter({
  title,
  amount,
  cardSegment,
  cardType = { type: cardSegment, benefits: [] },
  isUpgrade,
  onLayout,
}: Props) {
  const { navigate } = useNavigation<RequestScreenProps<'BenefitsCreditCardScreen'>['navigation']>();
  const { bottom } = useSafeAreaInsets();
  const card = useCardOfTier(cardSegment);

  const isOwned = OWNED.includes(card?.status);

  function request() {
    Analytics.track(Events.TARJETA_DE_CREDITO.CLICK_SOLICITAR_TC);
    if (isOwned) return;
    if (card?.status !== 'AVAILABLE') return showGenericError();
    Object.assign(SessionStore.creditCardRequest, { card, cardTypes: cardType });
    navigate(isUpgrade ? 'CreditCardRequestStep2' : 'CreditCardRequestStep1', { card, cardType, isUpgrade });
  }

  return (
    <View onLayout={onLayout} style={[styles.box, { bottom: bottom + 16 }]}>
      <View style={styles.words}>
        <Title size={FontSizes.fontMin} text={title} />
        <Heading text={amount} />
      </View>
      <MyButton
        fullWidth={false}
        label={getText(isOwned ? 'benefits.iGetIt' : 'request')}
        backgroundColor={Colors.greenGoal2}
        onPressButton={request}
        styles={styles.button}
        testID="BenefitsRequestFooter.button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    shadowColor: Colors.mineShaft,
    shadowOpacity: 0.18,
    shadowRadius: 16,
    shadowOffset: { width: 0, height: 4 },
    elevation: 8,
  },
  words: { flexGrow: 1, flexBasis: 120 },
  button: { minWidth: 96, marginTop: 0 },
});
