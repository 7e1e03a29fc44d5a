import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Zivu } from '@/components';
import { CardPlate } from '@/components/cards/CardPlate';
import { getBackground } from '@/components/cards/getBackground';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { type CardLook, cardFace, cardLooks } from '@/theme/drawings/cardFace';

import type { PaymentMethodOption } from '../methods/paymentMethodsOf';
import { CardBack } from './CardBack';
import { CardTags } from './CardTags';
import { CardText } from './CardText';
import { CodeBox } from './CodeBox';
import { faceTexts } from './faceTexts';
import { LinkCardFace } from './LinkCardFace';

type Props = {
  item: PaymentMethodOption;
  /** The customer's account, from which every method except credit cards pays. */
  account?: SavingAccount | undefined;
  paymentAmount?: number;
  /** Shows the field of the security code, with the digits in `cvv` that were typed so far. */
  showCvv?: boolean;
  cvv?: string;
};

/** The width of a plastic card divided by its height. */
const SHAPE = 1.72;

function lookOf({ kind, card }: PaymentMethodOption): CardLook {
  if (kind === 'ACCOUNT') return 'blue';
  return (card && getBackground(card.card_brand?.toUpperCase())) || 'plain';
}

/** A payment method, drawn as a card. */
export function CardPaymentBaseComponent({ item, account, paymentAmount = 0, showCvv, cvv = '' }: Props) {
  const window = useWindowDimensions();
  const width = showCvv ? 0.73 * window.width : window.width - 60;
  const height = width / SHAPE;
  const { kind, active } = item;
  const look = lookOf(item);
  const ink = active ? cardLooks[look].letter : Colors.white;
  const isBack = showCvv && kind === 'DEBIT';
  const face = cardFace(look, { width, height, point: isBack || kind === 'ACCOUNT' ? 0 : 5 });
  const texts = faceTexts(item, account, paymentAmount);

  if (isBack)
    return (
      <CardPlate face={face} style={{ width, height }}>
        <CardBack cvv={cvv} />
      </CardPlate>
    );
  return (
    <CardPlate
      face={face}
      style={[styles.card, { width, minHeight: height }, !active && styles.dark]}
      imageStyle={!active && styles.faint}
    >
      {item.linkPaymentMethod ? (
        <LinkCardFace />
      ) : (
        <>
          <CardTags {...texts} color={ink} />
          {kind === 'ACCOUNT' && active ? (
            <View style={styles.name}>
              <Zivu name="logoLumoBlancoSvg" width={70} height={20} />
            </View>
          ) : null}
          <View style={styles.middle}>
            <View style={styles.grow}>
              <CardText color={ink} text={texts.label} />
              <CardText semiBold size={16} color={ink} text={texts.value} />
            </View>
            {showCvv ? <CodeBox code={cvv} length={4} color={ink} /> : null}
          </View>
          <View style={styles.foot}>
            <CardText lines={1} color={ink} text={texts.foot} style={styles.grow} />
            <CardText color={ink} text={texts.end} />
            {kind === 'DEBIT' ? <Zivu name="visaDebitLogo" width={40} height={16} /> : null}
            {kind === 'CREDIT' ? (
              <Zivu name="amexDisabledLargeSvg" width={40} height={16} color={ink} />
            ) : null}
          </View>
        </>
      )}
    </CardPlate>
  );
}

const styles = StyleSheet.create({
  /** Without a shadow: in the carousel no card is above the others. */
  card: { justifyContent: 'space-between', gap: 8, padding: 16, elevation: 0, shadowOpacity: 0 },
  /** `dark` and `faint` mark a method that the shop doesn't take. Its texts stay readable. */
  dark: { backgroundColor: Colors.black },
  faint: { opacity: 0.5 },
  name: { position: 'absolute', top: 16, right: 16 },
  middle: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 20 },
});
