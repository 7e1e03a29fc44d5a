import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { CloseCross } from '@/components/modals/CloseCross';
import { ModalWithClose } from '@/components/modals/ModalWithClose';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { SecondLine } from '@/components/texts/SecondLine';
import { TextView } from '@/components/texts/TextView';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CardPrivateData } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import { copyAndTell } from '@/utils/copyAndTell';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onCancel?: () => void; data: CardPrivateData };

const Label = ({ text }: { text: string }) => <SecondLine text={text} />;
const Value = ({ text }: { text: string }) => <Heading text={text} />;

/** The card's data for online purchases, without the security code, which only the plastic card shows. */
export function CardDataModal({ visible = false, onCancel = noop, data }: Props) {
  function copyNumber() {
    Analytics.track(Events.TARJETA_DE_CREDITO.COPIAR_NUMERO_TC);
    void copyAndTell(data.cardNumber, { isSensitive: true });
  }
  return (
    <ModalWithClose hideCloseButton visible={visible} onPressClose={onCancel} testID="CardDataModal">
      <View style={styles.head}>
        <TextView
          bold
          accessibilityRole="header"
          size={FontSizes.fontTwentyTwo}
          color={Colors.mineShaft}
          text={getText('creditCardDetails.data')}
          style={styles.grow}
        />
        <CloseCross color={Colors.lightGray} onPress={onCancel} />
      </View>
      <Label text={getText('creditCardDetails.owner')} />
      <Value text={data.holderName} />
      <View style={styles.number}>
        <View style={styles.grow}>
          <Label text={getText('creditCardDetails.number')} />
          <Value text={Formatter.maskCreditCardAMEX(data.cardNumber)} />
        </View>
        <Touchable
          accessibilityLabel={`${getText('copyAccountData.LowerCaseCopy')} ${getText('creditCardDetails.number')}`}
          hitSlop={10}
          onPress={copyNumber}
          testID="CardDataModal.buttonCopy"
        >
          <AppPicture name="copy" size={26} />
        </Touchable>
      </View>
      <View style={styles.row}>
        <View style={styles.cell}>
          <Label text={getText('creditCardDetails.expirationDate')} />
          <Value text={data.expirationDate} />
        </View>
        <View style={[styles.cell, styles.code]}>
          <Label text={getText('creditCardDetails.cvv')} />
          <BodyText medium text={getText('creditCardDetails.onPhysicalCard')} />
        </View>
      </View>
    </ModalWithClose>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  grow: { flex: 1 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  row: { ...frame, flexDirection: 'row', overflow: 'hidden' },
  cell: { flex: 1, padding: 12 },
  code: { backgroundColor: Colors.inputBackgroundGray },
});
