import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardPrivateData } from '@/services/CreditCardsService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useStore } from '@/store/useStore';
import { whileSpinning } from '@/store/whileSpinning';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { briefly } from '@/utils/openCalls';

import { CardDataModal } from './CardDataModal';

type Props = { showLimits: () => void; goToStatement: () => void };

const noData: CardPrivateData = {
  holderName: 'XXXXXX XXXXXX',
  cardNumber: 'XXXX XXXXXX XXXXX',
  expirationDate: 'xx/xx',
};
const { TC_BOTONERA_VER_DATOS_TARJETA, TC_BOTONERA_VER_LIMITES, TC_BOTONERA_VER_RESUMENES } =
  Events.TARJETA_DE_CREDITO;

async function fetchData(token: string): Promise<CardPrivateData | undefined> {
  const data = await whileSpinning(
    briefly(() => CreditCardsService.getCardDetail(token)).catch(() => undefined),
  );
  if (data?.cardNumber) return data;
  const title = getText('creditCardDetails.errorGetPrivateDataTitle');
  showErrorSheet({ title });
  return undefined;
}

/** Maximum width of a label, so that long ones break into two lines at every text size. */
const LABEL_WIDTH = 76;

type Button = { name: DrawingName; label: string; off: boolean; onPress: () => void | Promise<void> };

/** The buttons below the card for its details, its limits, and its statements and payments. */
export function CardActionBar({ showLimits, goToStatement }: Props) {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  const [shown, show] = useState<CardPrivateData>();
  const { fontScale } = useWindowDimensions();
  const isCancelled = card?.status === EnumCreditCardStatus.INACTIVE;

  async function showData() {
    Analytics.track(TC_BOTONERA_VER_DATOS_TARJETA);
    const found = await fetchData(card?.token ?? '');
    if (found) show(found);
  }

  const buttons: Button[] = [
    { name: 'verDatosSvg', label: getText('actions.seeCardDetails'), off: false, onPress: showData },
    {
      name: isCancelled ? 'limitesDisabledSvg' : 'limitesSvg',
      label: getText('actions.watchLimits'),
      off: isCancelled,
      onPress() {
        Analytics.track(TC_BOTONERA_VER_LIMITES);
        showLimits();
      },
    },
    {
      name: isCancelled && !card.paymentAllowed ? 'pagoServiciosDisabledSvg' : 'pagoServiciosSvg',
      label: getText('actions.summariesAndPayments'),
      off: isCancelled && !card.paymentAllowed,
      onPress() {
        Analytics.track(TC_BOTONERA_VER_RESUMENES);
        goToStatement();
      },
    },
  ];
  return (
    <View style={styles.bar}>
      {buttons.map(({ name, label, off, onPress }) => (
        <Touchable key={label} disabled={off} onPress={onPress} style={styles.button}>
          <Zivu name={name} size={30} color={off ? Colors.disabledBlue : Colors.white} />
          <TextView
            semiBold
            align="center"
            size={FontSizes.ten}
            color={off ? Colors.disabledBlue : Colors.white}
            text={label}
            style={{ maxWidth: LABEL_WIDTH * fontScale }}
          />
        </Touchable>
      ))}
      <CardDataModal visible={shown !== undefined} onCancel={() => show(undefined)} data={shown ?? noData} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 8 },
  button: { flex: 1, alignItems: 'center', gap: 4 },
});
