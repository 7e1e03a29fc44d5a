import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  ModalFooterContainer,
  MyButton,
  SecurePhoneModal,
  Title,
} from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { BanTotalFixedTermActionType } from '@/services/FixedTermService.types';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

import { InvestmentCard } from '../duration/InvestmentCard';
import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { TermDetails } from '../TermDetails';
import { Affidavit } from './Affidavit';
import { constitution } from './constitution';
import { OutOfSimulationModal } from './OutOfSimulationModal';

/** The summary of a new deposit, to confirm it. */
export function FixedTermConfirmScreen({
  navigation,
  route,
}: FixedTermsScreenProps<'FixedTermConfirmScreen'>) {
  const { fixedTerm, isSimulate, exceedsLimit, fromSimulateButton, account } = route.params;
  const [isLeavingSimulation, setLeavingSimulation] = useState(
    fromSimulateButton === true && !isSimulate && !exceedsLimit,
  );
  const [constitute] = useState(() => constitution(account, fixedTerm));
  const [isAccepted, setAccepted] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  const { loading, waitFor } = useLoading();
  const { capital, interests, currency } = fixedTerm;
  const symbol = symbolOf(currency);

  async function confirm() {
    if (!isSimulate && !exceedsLimit) return setConfirming(await waitFor(constitute.isWanted()));
    const limit = Formatter.currency(SessionStore.help.fixedTerms?.tempStockLimit);
    const text = exceedsLimit
      ? getText('fixedTerms.pendings.exceedsLimit', { formattedTemporaryLimit: limit })
      : getText('fixedTerms.pendings.insufficientFounds');
    // Goes back to the screen that still has the typed amount.
    const change = () => navigation.pop(2);
    showMessageInfo(text, undefined, change, getText('fixedTerms.pendings.changeAmount'));
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="FixedTermConfirmScreen">
      <BorderRadiusCard>
        <ReadingView style={styles.fill} contentContainerStyle={styles.content}>
          <InvestmentCard amount={capital} symbol={symbol} />
          <View style={styles.gain}>
            <Title
              text={`${getText('fixedTerms.pendings.gain')}: ${Formatter.currencyWithSpace(interests, symbol)}`}
            />
          </View>
          <TermDetails
            currency={currency}
            days={fixedTerm.term}
            start={fixedTerm.creationDate}
            end={fixedTerm.expirationDate}
            rate={fixedTerm.rate}
            paidLabel={getText('fixedTerms.willReceive')}
            paid={capital + interests}
            instruction={BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT}
          />
          <Affidavit isAccepted={isAccepted} onToggle={() => setAccepted(!isAccepted)} />
        </ReadingView>
        <ModalFooterContainer>
          <MyButton
            label={getText('confirm')}
            disabled={!isAccepted || loading}
            onPressButton={confirm}
            testID="FixedTermConfirmScreen.confirm"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <OutOfSimulationModal visible={isLeavingSimulation} onClose={() => setLeavingSimulation(false)} />
      <SecurePhoneModal
        visible={isConfirming}
        onSuccess={(secondFactor) => waitFor(constitute(secondFactor))}
        onClose={() => setConfirming(false)}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 16 },
  gain: {
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: Colors.greenBackground,
  },
});
