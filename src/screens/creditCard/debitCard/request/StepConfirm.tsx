import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox, ListItem2, MyButton, StepPage, TextView, Zivu } from '@/components';
import { CardPlate } from '@/components/cards/CardPlate';
import { getText } from '@/i18n/getText';
import type { AddressRecord } from '@/services/AddressService.types';
import { Colors } from '@/theme/Colors';
import { cardFace } from '@/theme/drawings/cardFace';
import { FontSizes } from '@/theme/FontSizes';
import { capitalizeWords } from '@/utils/texts';

import { PictureTile } from '../PictureTile';

type Props = { address: AddressRecord | undefined; onPressConfirm: () => void; openTyC: () => void };

/** Returns an address such as "Belgrano 120, Flores, 3 / B". */
function writtenAddress({ street, gateNumber, location, floor, apartment }: AddressRecord): string {
  const inside = (floor && floor !== '0' ? `, ${floor}` : '') + (apartment ? ` / ${apartment}` : '');
  return `${street} ${gateNumber}, ${capitalizeWords(location.description)}${inside}`;
}

/** The last step of the request: the card and the delivery address to check, and the terms to accept. */
export function StepConfirm({ address, onPressConfirm, openTyC }: Props) {
  const [isAccepted, setAccepted] = useState(false);
  const accept = `${getText('debit.terms')} `;
  const terms = { size: FontSizes.fontSubTitle, color: Colors.mineShaft };
  return (
    <StepPage
      foot={
        <>
          <View style={styles.terms}>
            <CheckBox
              accessibilityLabel={`${getText('debit.terms')} ${getText('termAndCond')}`}
              isChecked={isAccepted}
              onClick={() => setAccepted(!isAccepted)}
            />
            <TextView {...terms} onPress={openTyC} style={styles.link}>
              {accept}
              <TextView {...terms} semiBold color={Colors.dodgerBlue} text={getText('termAndCond')} />
            </TextView>
          </View>
          <MyButton
            label={getText('confirm')}
            disabled={!isAccepted}
            onPressButton={onPressConfirm}
            testID="StepConfirm.buttonConfirm"
          />
        </>
      }
    >
      <CardPlate face={cardFace('plain', { width: 240, height: 142 })} style={styles.card}>
        <View style={styles.name}>
          <Zivu name="lumoLogo" width={64} height={15} />
          <TextView
            medium
            size={FontSizes.fontMin}
            color={Colors.blueText}
            text={getText('debit.debit').toUpperCase()}
          />
        </View>
        <View style={styles.network}>
          <Zivu name="visaDebitLogo" width={40} height={16} />
        </View>
      </CardPlate>
      <View>
        <ListItem2
          underline
          left={<PictureTile name="tc_b" />}
          title={getText('debit.debitCard')}
          subtitle="Visa"
          style={styles.row}
        />
        <ListItem2
          left={<PictureTile name="gps" />}
          title={getText('debit.deliveryAddress')}
          subtitle={address && writtenAddress(address)}
          style={styles.row}
        />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  card: { width: 240, minHeight: 142, alignSelf: 'center', marginVertical: 8 },
  name: { position: 'absolute', top: 16, left: 16, gap: 4 },
  network: { position: 'absolute', right: 16, bottom: 16 },
  row: { paddingHorizontal: 0, minHeight: 64 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  link: { flex: 1, paddingVertical: 12 },
});
