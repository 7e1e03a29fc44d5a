import { StyleSheet, View } from 'react-native';

import { Loader, SecondLine, TextView, Title, Zivu } from '@/components';
import { CardPlate } from '@/components/cards/CardPlate';
import { getText } from '@/i18n/getText';
import type { DebitCardDetail } from '@/services/DebitCardService.types';
import { useAmountMask } from '@/store/useAmountMask';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { cardFace } from '@/theme/drawings/cardFace';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { availableText } from './availableText';

type Props = {
  /** The card's data, as far as they are loaded. */
  debitCard: Partial<DebitCardDetail> | undefined;
  /** Hides the security code, and the number except for its last digits. */
  hidden: boolean;
  /** Whether to show the expiry date and, for a virtual card, the security code. */
  showDetailData?: boolean;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  /** Whether the card is a plastic one. Its security code is only on its back, so it isn't shown here. */
  isPhysical?: boolean;
};

const ink = Colors.blueText;

function numberText(number: string | undefined, hidden: boolean): string {
  if (!hidden && number) return number.match(/.{1,4}/g)?.join(' ') ?? '';
  return getText('debit.lastDigitsMask', { lastDigits: number?.slice(-4) || '****' });
}

const Printed = ({ label, value, missing = false }: { label: string; value: string; missing?: boolean }) => (
  <View>
    <SecondLine color={missing ? Colors.grapefruit : ink} text={label} />
    <Title color={missing ? Colors.grapefruit : ink} text={value} />
  </View>
);

/** A picture of the debit card with its printed data, and the balance that it can spend. */
export function DebitCardFace({
  debitCard = {},
  hidden,
  showDetailData = false,
  disabled = false,
  loading = false,
  onPress,
  isPhysical = false,
}: Props) {
  const account = useStore(({ app }) => app.accounts[0]);
  const mask = useAmountMask();
  const { name = '', number, expirationDate, cvv2 } = debitCard;
  return (
    <View style={styles.room}>
      <CardPlate face={cardFace('plain')} onPress={disabled ? undefined : onPress} style={styles.card}>
        {loading ? (
          <Loader visible backgroundColor={Colors.transparent} />
        ) : (
          <View style={styles.content}>
            <View style={styles.available}>
              <SecondLine color={ink} text={getText('debit.availableAmountTitle')} />
              <TextView semiBold lines={1} color={ink} text={mask(availableText(account))} />
            </View>
            <View>
              <SecondLine medium color={ink} text={name.toUpperCase()} />
              <TextView
                bold
                adjustsFontSizeToFit
                lines={1}
                size={FontSizes.twenty}
                maxFontSizeMultiplier={1.3}
                color={ink}
                text={numberText(number, hidden)}
                testID="DebitCardFace.number"
              />
            </View>
            {showDetailData ? (
              <View style={styles.details}>
                <Printed
                  label={getText('debit.expireDate')}
                  value={expirationDate ? Formatter.date(expirationDate, 'MM/YY') : '--/--'}
                />
                {isPhysical ? null : (
                  <Printed
                    label="CVV"
                    value={(!hidden && cvv2) || getText('debit.threeDigitMask')}
                    missing={!cvv2}
                  />
                )}
              </View>
            ) : null}
            <View style={styles.logo}>
              <Zivu name="lumoLogo" width={72} height={17} />
            </View>
            <View style={styles.network}>
              <Zivu name="visaDebitLogo" width={40} height={16} />
            </View>
          </View>
        )}
      </CardPlate>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The padding is for the card's shadow. */
  room: { width: '100%', maxWidth: 350, alignSelf: 'center', padding: 4 },
  card: { minHeight: 202 },
  content: { flexGrow: 1, gap: 8, padding: 16 },
  available: { flexGrow: 1, marginRight: 80 },
  details: { flexDirection: 'row', gap: 24, marginRight: 48 },
  logo: { position: 'absolute', top: 18, right: 16 },
  network: { position: 'absolute', right: 16, bottom: 20 },
});
