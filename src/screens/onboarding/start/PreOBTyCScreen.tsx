import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, CheckRow, ContainerParent, HtmlPage, MyButton, RetryLink } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { base64ToText } from '@/utils/base64';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import type { OBScreenProps } from '../OBStackParams';

const loadTerms = async () => base64ToText(await OnboardingService.termAndCond('init-app'));

/** The terms that applicants accept before the first question. */
export function PreOBTyCScreen({ navigation }: OBScreenProps<'PreOBTyCScreen'>) {
  const { answer: terms, loading, askAgain } = useAnswer({ ask: loadTerms, onFailure: showGenericError });
  const [accepted, setAccepted] = useState(false);

  useEffect(() => {
    OnboardingService.setLastOnboardingStep('PreOBTyCScreen').catch(noop);
    Analytics.track(Events.OB.OB_INTENTION_SIGN_TYC);
  }, []);

  function confirm() {
    Analytics.track(Events.OB.OB_ACTION_SIGN_TYC);
    navigation.dispatch(StackActions.replace('PreOBStepSelectObjectivesScreen'));
  }

  return (
    <ContainerParent loading={loading} testID="PreOBTyCScreen">
      <BorderRadiusCard>
        {terms ? (
          <>
            <HtmlPage html={terms} title={getText('tyc')} />
            <View style={styles.footer}>
              <CheckRow
                size={20}
                text={getText('acceptTyC')}
                isChecked={accepted}
                onPress={() => setAccepted(!accepted)}
                testID="preOBTyCScreen.checkbox"
              />
              <MyButton
                label={getText('confirm')}
                disabled={!accepted}
                onPressButton={confirm}
                testID="preOBTyCScreen.confirm"
              />
            </View>
          </>
        ) : (
          !loading && <RetryLink onPress={askAgain} />
        )}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  footer: {
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
