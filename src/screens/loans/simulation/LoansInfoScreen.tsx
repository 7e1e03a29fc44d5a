import { ScrollView, StyleSheet } from 'react-native';

import {
  AppPicture,
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  Figures,
  Heading,
  MyButton,
} from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import type { LoansScreenProps } from '../LoansStackParams';

/** Tells customers who have never had a loan how much they can borrow. */
export function LoansInfoScreen({ navigation, route }: LoansScreenProps<'LoansInfoScreen'>) {
  const { account, userPhone, loanStatus } = route.params;
  const limit = loanStatus.maxLimitLoan; // 0 also when the bank doesn't say: the simulation will tell

  function simulate() {
    Analytics.track(Events.INTENCION_CREDITO_PERSONAL);
    navigation.navigate('LoanCreateScreen', { account, userPhone });
  }

  return (
    <ContainerParent testID="LoansInfoScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <AppPicture name="creditos_v_2" size={80} tintColor={Colors.mineShaft} />
          <Heading
            align="center"
            text={getText(limit > 0 ? 'loans.youCanApply' : 'loans.personalLoans')}
            style={styles.title}
          />
          {limit > 0 ? <Figures bold align="center" text={Formatter.currency(limit)} /> : null}
          <BodyText align="center" text={getText('loans.loanInfo')} />
          <MyButton
            label={getText('loans.simulate')}
            onPressButton={simulate}
            styles={styles.button}
            testID="LoansInfoScreen.simulate"
          />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  title: { marginTop: 16 },
  button: { marginTop: 24 },
});
