import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ModalFooterContainer, MyButton } from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { useSheets } from '@/components/modals/useSheets';
import { CHAT_URL } from '@/constants/config';
import { EnumLoanStatus } from '@/constants/EnumLoans';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { isScreenReaderOn } from '@/platform/screenReader';
import { Analytics } from '@/services/Analytics';
import { LoanService } from '@/services/LoanService';
import { RefinancingService } from '@/services/RefinancingService';
import { SecondFactorService } from '@/services/SecondFactorService';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { LoansScreenProps } from '../LoansStackParams';
import { AcceptTerms } from './AcceptTerms';
import { LoanBottomModal } from './LoanBottomModal';
import { LoanSummary } from './LoanSummary';
import { PdfViewerModal } from './PdfViewerModal';

/** The summary of a loan or refinancing, to confirm before two codes prove the customer's identity. */
export function LoanConfirmScreen({ navigation, route }: LoansScreenProps<'LoanConfirmScreen'>) {
  const { loanType, data, ...decision } = route.params;
  const isRefinancing = loanType === EnumLoanStatus.REFINANCING;
  const { loading, waitFor } = useLoading();
  const [isAccepted, setAccepted] = useState(false);
  const [termsPath, setTermsPath] = useState('');
  const sheets = useSheets<'owner' | 'terms'>();

  async function readTerms() {
    if (!isRefinancing) return showDocument(waitFor(LoanService.tycConstitute()));
    // The sheet draws the pages as pictures. Only the phone's own viewer has their text.
    if (await isScreenReaderOn()) return showDocument(waitFor(RefinancingService.tycConstitute()));
    const path = await whileHere(waitFor(RefinancingService.tycConstitute())).catch(showGenericError);
    if (!path) return;
    setTermsPath(path);
    sheets.show('terms');
  }

  async function confirm() {
    Analytics.track(Events.TYC_CREDITOS_PERSONALES);
    if (await waitFor(decision.constitute.isWanted())) sheets.show('owner');
  }

  async function sendCode() {
    const isSent = await whileHere(waitFor(SecondFactorService.sendSecondFactor())).then(
      () => true,
      () => false,
    );
    if (isSent) navigation.navigate('LoanEmailValidationScreen', decision);
    else showGenericError();
  }

  function contact() {
    sheets.close();
    void openUrl(CHAT_URL);
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="LoanConfirmScreen">
      <BorderRadiusCard>
        <ReadingView style={styles.fill} contentContainerStyle={styles.page}>
          <LoanSummary
            {...data}
            destination={isRefinancing ? undefined : data.destination}
            title={getText(isRefinancing ? 'refinancing.confirm.title' : 'loans.youAppliedFor')}
          />
        </ReadingView>
        <ModalFooterContainer>
          <AcceptTerms
            isAccepted={isAccepted}
            onToggle={() => setAccepted(!isAccepted)}
            onRead={() => void readTerms()}
          />
          <MyButton
            label={getText('confirm')}
            disabled={!isAccepted}
            onPressButton={confirm}
            testID="LoanConfirmScreen.buttonContinue"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <LoanBottomModal
        {...sheets.of('owner')}
        userPhone={decision.userPhone}
        onPrimary={() => sheets.closeThen(() => void sendCode())}
        onSecondary={contact}
      />
      <PdfViewerModal
        header={getText('tyc')}
        pathFile={termsPath}
        isVisible={sheets.of('terms').visible}
        onModalClose={sheets.close}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { gap: 12, padding: 16 } });
