import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CsatComponent, MyButton, SecondLine, TextView, Title } from '@/components';
import { CsatType } from '@/constants/CsatType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import type { DolarMepScreenProps } from '../DolarMepStackParams';

type Screen = DolarMepScreenProps<'DollarMepDoneScreen'>;

const operations = {
  BUY: { title: 'dolarMep.doneScreen.buy.youBought', currency: 'USD', event: Events.MEP.CSAT_COMPRAR_MEP },
  SELL: { title: 'dolarMep.doneScreen.sell.youSold', currency: 'ARS', event: Events.MEP.CSAT_VENDER_MEP },
  ACCREDIT: {
    title: 'dolarMep.doneScreen.accredit.youAccredited',
    currency: 'USD',
    event: Events.MEP.CSAT_ACREDITAR_MEP,
  },
} as const;

const answers = { [CsatType.MALA]: 'mala', [CsatType.MASO]: 'regular', [CsatType.GENIAL]: 'buena' } as const;

export function DollarMepDoneFooter() {
  const navigation = useNavigation<Screen['navigation']>();
  const { operation, destinationAmount, immediate } = useRoute<Screen['route']>().params;
  const { title, currency, event } = operations[operation];
  const [selectedCsat, setSelectedCsat] = useState<CsatType | null>(null);

  const answer = (csat: CsatType) => () => {
    Analytics.track({ ...event, param: { seleccion_usuario: answers[csat] } });
    setSelectedCsat(csat);
  };
  function finish() {
    invitePenalties();
    navigation.goBack();
  }
  return (
    <>
      <View accessible style={styles.row}>
        <View style={styles.words}>
          <SecondLine text={getText(title)} />
          <Title text={getText('dolarMep.dollarMep')} />
          {operation === 'SELL' ? null : (
            <SecondLine text={getText(immediate ? 'dolarMep.toImmediate' : 'dolarMep.toTwentyFour')} />
          )}
        </View>
        <TextView
          semiBold
          size={FontSizes.fontTitle}
          color={Colors.mineShaft}
          text={`${currency} ${destinationAmount}`}
        />
      </View>
      <CsatComponent
        visible
        onClose={noop}
        onPressMala={answer(CsatType.MALA)}
        onPressMaso={answer(CsatType.MASO)}
        onPressGenial={answer(CsatType.GENIAL)}
        selectedCsat={selectedCsat}
        styleContainer={styles.survey}
      />
      <MyButton
        label={getText('dolarMep.doneScreen.finalize')}
        onPressButton={finish}
        testID="DollarMepDoneFooter.buttonFinish"
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  words: { flexGrow: 1 },
  survey: { marginTop: 24 },
});
