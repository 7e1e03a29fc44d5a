import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, CheckRow, ContainerParent, MyButton, SecondLine } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { AppActions } from '@/store/appSlice';
import { GlobalStyles } from '@/theme/GlobalStyles';

import type { DocInAppScreenProps } from '../DocInAppStackParams';
import { useSendAnswers } from './useSendAnswers';

/** The sworn statement that the customer has to accept before the documents are sent. */
export function DIATyCScreen({ route }: DocInAppScreenProps<'DIATyCScreen'>) {
  const { answers, product } = route.params;
  const { loading, handleSendAnswers } = useSendAnswers();
  const [isChecked, setChecked] = useState(false);
  useEffect(() => Analytics.track(Events.DIA.INTENTION_SEND_DOCUMENTATION_MEP), []);

  function confirm() {
    AppActions.setDIATycAccepted({ payload: true });
    void handleSendAnswers(answers, product);
    Analytics.track(Events.DIA.ACTION_SEND_DOCUMENTATION_MEP);
  }

  return (
    <ContainerParent loading={loading} testID="DIATyCScreen">
      <BorderRadiusCard>
        <View style={[GlobalStyles.card, styles.card]}>
          <ScrollView>
            <SecondLine text={getText('dia.tyc')} />
          </ScrollView>
        </View>
        <View style={styles.foot}>
          <CheckRow
            text={getText('acceptDDJJ')}
            isChecked={isChecked}
            onPress={() => setChecked(!isChecked)}
            testID="DiaTyCScreen.checkbox"
          />
          <MyButton
            label={getText('confirm')}
            disabled={!isChecked}
            onPressButton={confirm}
            testID="DiaTyCScreen.confirm"
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, margin: 16, padding: 16 },
  foot: { marginTop: 'auto', padding: 16, paddingTop: 0 },
});
