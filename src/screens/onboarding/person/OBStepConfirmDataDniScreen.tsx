import { BodyText, MyButton } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { useIdentity } from '../identity/IdentityProvider';
import { OpeningPage } from '../OpeningPage';
import { DniDataSummary } from './DniDataSummary';
import { IdentityErrorModal } from './IdentityErrorModal';
import { PersonChoices } from './PersonChoices';
import { showRefusalOfReading } from './refusals';
import { usePersonChoices } from './usePersonChoices';
import { useSendPerson } from './useSendPerson';

/** The step that shows the data read from the document, and asks for marital status and occupation. */
export function OBStepConfirmDataDniScreen() {
  const { loading, ...choices } = usePersonChoices();
  const { maritalStatus, legalSituation, askAgain } = choices;
  const { document } = useIdentity().identity;
  const person = useSendPerson({
    document,
    showRefusal: showRefusalOfReading,
    maritalStatus,
    legalSituation,
  });

  return (
    <RefreshArea onRefresh={askAgain}>
      {(refreshControl) => (
        <OpeningPage
          title={getText('OB.step6.title')}
          progress={{ steps: 4, currentStep: 2 }}
          loading={loading || person.loading}
          refreshControl={refreshControl}
          testID="OBStepConfirmDataDniScreen"
          foot={
            <MyButton
              label={getText('confirm')}
              disabled={!maritalStatus?.description || !legalSituation?.description}
              onPressButton={person.sendPerson}
              testID="OBStepConfirmDataDniScreen.confirm"
            />
          }
        >
          <DniDataSummary />
          <BodyText color={Colors.newGray} text={getText('OB.step6.takeItEasyBoy')} />
          <PersonChoices {...choices} />
          <IdentityErrorModal {...person.faceError} />
        </OpeningPage>
      )}
    </RefreshArea>
  );
}
