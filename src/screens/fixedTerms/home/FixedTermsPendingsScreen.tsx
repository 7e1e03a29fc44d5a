import { useState } from 'react';
import { ScrollView } from 'react-native';

import { AccountSelectorModal, AlertModal, CollapsibleTabs, ContainerParent, RetryLink } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { useLastWhile } from '@/components/modals/useLastWhile';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { FixedTermService } from '@/services/FixedTermService';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { fixedTermTicketOf } from '@/services/fixedTermTicketOf';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { TemplateService } from '@/services/TemplateService';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { inTime } from '@/utils/inTime';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { titleOf } from '../titleOf';
import { FixedTermDetailsModal } from './FixedTermDetailsModal';
import { FixedTermsHead } from './FixedTermsHead';
import { FixedTermsList } from './FixedTermsList';
import { FixedTermsListSkeleton, FixedTermsPendingsSkeleton } from './FixedTermsPendingsSkeleton';
import { loadFixedTerms } from './loadFixedTerms';

/** Asks for the date of a deposit's receipt. If the bank doesn't tell it, the one in the list has to do. */
const dateOf = (deposit: FixedTerm) =>
  inTime(() => FixedTermService.getOperationDate(deposit.operationNumber)).catch(() => deposit);

async function saveTicket(deposit: FixedTerm): Promise<string> {
  const { operationDate } = await dateOf(deposit);
  return TemplateService.getFixedTermTicket(fixedTermTicketOf({ ...deposit, operationDate }));
}

/** The home of the deposits: those of the last twelve months, and buttons for a new one. */
export function FixedTermsPendingsScreen({ navigation }: FixedTermsScreenProps<'FixedTermsPendingsScreen'>) {
  const [flow, setFlow] = useState<'new' | 'simulate'>();
  const [tab, setTab] = useState(0); // kept here, because the tabs disappear while the list can't be loaded
  const [shown, show] = useState<FixedTerm>();
  const detailed = useLastWhile(shown !== undefined, shown);
  const { loading: isOpening, waitFor } = useLoading();
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    isOptional: true,
    ask: loadFixedTerms,
    onFirst({ isClosed }) {
      if (!isClosed) Analytics.track(Events.ACCION_PLAZO_FIJO);
    },
  });
  const deposits = answer?.isClosed ? undefined : answer;

  function begin(next: 'new' | 'simulate') {
    Analytics.track(next === 'new' ? Events.INTENCION_NUEVO_PF : Events.INTENCION_SIMULAR_PF);
    setFlow(next);
  }

  async function goOn({ currency, cbu }: Pick<SavingAccount, 'currency' | 'cbu'>) {
    setFlow(undefined);
    await modalsGone();
    navigation.navigate('NewFixedTerm', {
      title: titleOf(currency),
      currency,
      cbu,
      capitalSummatory: deposits?.capital,
      fromSimulateButton: flow === 'simulate',
    });
  }

  /** Hides the details meanwhile: with those of another deposit open, the receipt would seem to belong to it. */
  function openReceipt(deposit: FixedTerm) {
    show(undefined);
    void showDocument(waitFor(saveTicket(deposit)), () => {
      show(deposit);
      showGenericError();
    });
  }

  if (!answer && !hasFailed) return <FixedTermsPendingsSkeleton />;
  if (answer?.isClosed)
    return (
      <ContainerParent testID="FixedTermsPendingsScreen">
        <AlertModal
          showAlertModal
          title={answer.notice.title}
          subtitle={answer.notice.body}
          didi="alert_2"
          onClose={navigation.goBack}
          onPressButton={navigation.goBack}
        />
      </ContainerParent>
    );

  const list = { onNew: () => begin('new'), onShow: show };
  const head = <FixedTermsHead totals={deposits} onNew={list.onNew} onSimulate={() => begin('simulate')} />;
  return (
    <ContainerParent
      loading={(loading && deposits !== undefined) || isOpening}
      backgroundColor={Colors.newBackgroundGrey}
      withPaddingBottom={false}
      testID="FixedTermsPendingsScreen"
    >
      {deposits ? (
        <CollapsibleTabs
          tabIndexInitialize={tab}
          onChangeTabPromos={setTab}
          collapsibleContent={head}
          tabs={[
            {
              label: getText('fixedTerms.actives'),
              component: (
                <FixedTermsList deposits={deposits.actives} empty={getText('fixedTerms.noItems')} {...list} />
              ),
            },
            {
              label: getText('fixedTerms.record'),
              component: (
                <FixedTermsList
                  deposits={deposits.expired}
                  empty={getText('fixedTerms.noDueItems')}
                  {...list}
                />
              ),
            },
          ]}
        />
      ) : (
        <ScrollView>
          {head}
          {loading ? <FixedTermsListSkeleton /> : <RetryLink onPress={askAgain} />}
        </ScrollView>
      )}
      <AccountSelectorModal
        isDeleteMep
        selectedAccount={0}
        visible={flow !== undefined}
        onClose={() => setFlow(undefined)}
        onPressAccount={(account) => 'cbu' in account && void goOn(account)}
      />
      {detailed ? (
        <FixedTermDetailsModal
          showDetailsModal={shown !== undefined}
          fixedTerm={detailed}
          onClose={() => show(undefined)}
          openPdfFile={() => openReceipt(detailed)}
        />
      ) : null}
    </ContainerParent>
  );
}
