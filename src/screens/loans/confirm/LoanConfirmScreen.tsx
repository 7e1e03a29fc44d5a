import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ModalFooterContainer, MyButton } from '@/components';
import { CHAT_URL } from '@/constants/config';
import { EnumLoanStatus } from '@/constants/EnumLoans';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';
import { LoanService } from '@/services/LoanService';
import { RefinancingService } from '@/services/RefinancingService';
import { SecondFactorService } from '@/services/SecondFactorService';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';
import { openPdf } from '@/utils/openPdf';
import { useSheets } from '@/utils/useSheets';

import type { LoansScreenProps } from '../LoansStackParams';
import { AcceptTerms } from './AcceptTerms';
import { LoanBottomModal } from './LoanBottomModal';
import { LoanSummary } from './LoanSummary';
import { PdfViewerModal } from './PdfViewerModal';

/** The last look at a loan, or at new terms for a debt, before the codes that prove who takes it. */
export function LoanConfirmScreen({ navigation, route }: LoansScreenProps<'LoanConfirmScreen'>) {
  const { loanType, data, ...decision } = route.params;
  const isRefinancing = loanType === EnumLoanStatus.REFINANCING;
  const [loading, setLoading] = useState(false);
  const [isAccepted, setAccepted] = useState(false);
  const [termsPath, setTermsPath] = useState('');
  const sheets = useSheets<'owner' | 'terms'>();

  /** Whoever can't read them now can still go on, so a failure shows nothing. */
  async function readTerms() {
    setLoading(true);
    const service = isRefinancing ? RefinancingService : LoanService;
    const path = await service.tycConstitute().catch(noop);
    if (path && isRefinancing) {
      setTermsPath(path);
      sheets.show('terms');
    } else if (path) await openPdf(path).catch(noop);
    setLoading(false);
  }

  function confirm() {
    Analytics.track(Events.TYC_CREDITOS_PERSONALES);
    sheets.show('owner');
  }

  async function sendCode() {
    setLoading(true);
    const isSent = await SecondFactorService.sendSecondFactor().then(
      () => true,
      () => false,
    );
    setLoading(false);
    if (!navigation.isFocused()) return;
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
        <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
          <LoanSummary
            {...data}
            destination={isRefinancing ? undefined : data.destination}
            title={getText(isRefinancing ? 'refinancing.confirm.title' : 'loans.youAppliedFor')}
          />
        </ScrollView>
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
