import { StyleSheet, View } from 'react-native';

import { SvgDocument } from '@/components/drawings/SvgDocument';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { type CardLook, cardFace } from '@/theme/drawings/cardFace';

import { darkLooks } from './darkLooks';

const WIDTH = 129;
const HEIGHT = 81;

type Props = {
  isCreditCard?: boolean;
  /** Whether the card was cancelled. */
  isInactiveCard?: boolean;
  /** Whether the picture stands for the savings account, from which customers can pay, too. */
  isCACard?: boolean;
  segment?: string | undefined;
  lastDigits?: string | undefined;
  hideBottomText?: boolean;
  /** Whether to darken a card that can't be used here. */
  styleDisabled?: boolean;
};

function lookOf({ isInactiveCard, isCACard, segment = '' }: Props): CardLook {
  if (isInactiveCard) return 'off';
  return isCACard ? 'blue' : (darkLooks[segment] ?? 'plain');
}

function Network({ isCreditCard, isInactiveCard, isCACard }: Props) {
  if (isCACard) return <Zivu name="logoLumoBlancoSvg" width={32} height={10} />;
  if (!isCreditCard) return <Zivu name="visaDebitLogo" width={24} height={10} />;
  return <Zivu name={isInactiveCard ? 'amexDisabledSvg' : 'amexSvg'} width={26} height={10} />;
}

/** A small picture of a card to recognise it by: colour, last digits and network. */
export function MiniCardImage(card: Props) {
  const { isCreditCard = false, isCACard = false, lastDigits = '****' } = card;
  const isOnWhite = !isCreditCard && !isCACard;
  const face = cardFace(lookOf(card), { width: WIDTH, height: HEIGHT, point: 4, margin: 8 });
  return (
    <View accessible style={styles.card}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <SvgDocument source={face.source} width="100%" height="100%" />
      </View>
      {card.hideBottomText ? null : (
        <View style={[styles.digits, isOnWhite && styles.onWhite]}>
          <TextView
            medium
            maxFontSizeMultiplier={1}
            size={9}
            color={isOnWhite ? Colors.greenGoal2 : Colors.white}
            text={isCACard ? getText('modo.CA') : `**** ${lastDigits}`}
          />
        </View>
      )}
      <View style={styles.network}>
        <Network {...card} />
      </View>
      {card.styleDisabled ? <View style={[StyleSheet.absoluteFill, styles.veil]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, height: HEIGHT, borderRadius: 6, overflow: 'hidden' },
  digits: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: 'rgba(255, 255, 255, 0.6)',
  },
  onWhite: { borderColor: Colors.white, backgroundColor: Colors.white },
  network: { position: 'absolute', right: 8, bottom: 10 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
