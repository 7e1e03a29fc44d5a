import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, DotSteps } from '@/components';
import { Pager } from '@/components/lists/Pager';
import { Events } from '@/constants/Events';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { DebitCardService } from '@/services/DebitCardService';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import { knownAddresses } from './knownAddresses';
import { type DebitCardRequest, requestDebitOnce } from './requestDebitOnce';
import { StepConfirm } from './StepConfirm';
import { StepEnterAdress } from './StepEnterAdress';
import { StepSelectAdress } from './StepSelectAdress';

const [CHOOSE, ENTER, CONFIRM] = [0, 1, 2];

/** Requests a plastic card in steps: choose the delivery address or enter a new one, then confirm. */
export function DebitCardRequestScreen() {
  const account = useStore(({ app }) => app.accounts[0]);
  const [step, setStep] = useState(CHOOSE);
  const [chosen, setChosen] = useState<DebitCardRequest>();
  const { loading: isBusy, waitFor } = useLoading();
  const request = useRef<ReturnType<typeof requestDebitOnce>>(undefined);
  const { answer, loading, askAgain } = useAnswer({ lasts: true, ask: knownAddresses });

  function choose(next: DebitCardRequest) {
    request.current = undefined; // a new address makes a new request, not a retry
    setChosen(next);
    setStep(CONFIRM);
  }
  function confirm() {
    if (!account || !chosen) return showGenericError();
    Analytics.track(Events.DEBITO.ACCION_SOLICITUD_DEBITO_FISICA);
    request.current ??= requestDebitOnce(account);
    void waitFor(request.current(chosen));
  }
  const openTerms = () => void showDocument(waitFor(DebitCardService.tycPhysicConstitute()));
  const goBack = () => setStep(step === CONFIRM && chosen?.isNew ? ENTER : CHOOSE);

  return (
    <ContainerParent loading={loading || isBusy} testID="DebitCardRequestScreen">
      <HoldBack while={step !== CHOOSE || isBusy} onBack={isBusy ? noop : goBack} />
      <BorderRadiusCard>
        <View style={styles.steps}>
          <DotSteps steps={3} position={step} />
        </View>
        <Pager page={step} onPage={setStep} scrollEnabled={false} style={styles.pager}>
          <StepSelectAdress
            addresses={answer?.addresses}
            onPress={(address) => choose({ address, isNew: false })}
            goToEnterAddress={() => setStep(ENTER)}
            onRetry={askAgain}
          />
          <StepEnterAdress
            addressTypes={answer?.freeTypes ?? []}
            onPress={(address) => choose({ address, isNew: true })}
          />
          <StepConfirm address={chosen?.address} onPressConfirm={confirm} openTyC={openTerms} />
        </Pager>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ steps: { paddingVertical: 16 }, pager: { flex: 1 } });
