import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, MyButton, StepIndicator, TextView } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { DniDataSummary } from './DniDataSummary';
import { IdentityErrorModal } from './IdentityErrorModal';
import { PersonChoices } from './PersonChoices';
import { usePersonChoices } from './usePersonChoices';
import { useSendDNIData } from './useSendDNIData';
import { useSendPerson } from './useSendPerson';

/** Shows what was read from the document, and asks what it doesn't say. */
export function OBStepConfirmDataDniScreen() {
  const { loading, ...choices } = usePersonChoices();
  const { maritalStatus, legalSituation, askAgain } = choices;
  const document = useSendDNIData();
  const person = useSendPerson({ sendDocument: document.sendDNIData, maritalStatus, legalSituation });

  return (
    <ContainerParent
      loading={loading || document.loading || person.loading}
      testID="OBStepConfirmDataDniScreen"
    >
      <StepIndicator steps={4} currentStep={2} />
      <RefreshArea onRefresh={askAgain}>
        {(control) => (
          <ScrollView refreshControl={control} contentContainerStyle={styles.content}>
            <TextView
              bold
              align="center"
              accessibilityRole="header"
              size={FontSizes.fontTitle}
              color={Colors.mineShaft}
              text={getText('OB.step6.title')}
              style={styles.title}
            />
            <DniDataSummary />
            <TextView
              size={FontSizes.fontSubTitle}
              color={Colors.newGray}
              text={getText('OB.step6.takeItEasyBoy')}
            />
            <View style={styles.choices}>
              <PersonChoices {...choices} />
            </View>
          </ScrollView>
        )}
      </RefreshArea>
      <View style={styles.footer}>
        <MyButton
          label={getText('confirm')}
          disabled={!maritalStatus?.description || !legalSituation?.description}
          onPressButton={() => void person.sendPerson()}
          testID="OBStepConfirmDataDniScreen.confirm"
        />
      </View>
      <IdentityErrorModal {...person.faceError} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 48 },
  title: { marginBottom: 8 },
  choices: { marginTop: 8 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
