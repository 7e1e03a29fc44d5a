import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MyButton, OpinionQuestion, SecondLine, TextView, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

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

export function DollarMepDoneFooter() {
  const navigation = useNavigation<Screen['navigation']>();
  const { operation, destinationAmount, immediate } = useRoute<Screen['route']>().params;
  const { title, currency, event } = operations[operation];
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
      <OpinionQuestion event={event} style={styles.survey} />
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
