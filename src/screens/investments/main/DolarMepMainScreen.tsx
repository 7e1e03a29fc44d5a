import { useState } from 'react';

import { ContainerParent, SecondFactorModal } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { useGetMepUserStatus } from '@/navigation/investments/useGetMepUserStatus';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { showDocument } from '@/store/showDocument';
import { useHelp } from '@/store/useHelp';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';
import { useUnlessLate } from '@/utils/useUnlessLate';

import { AutomaticAccreditationLegalModal } from '../automatic/AutomaticAccreditationLegalModal';
import { AutomaticAccreditationModal } from '../automatic/AutomaticAccreditationModal';
import { useGetAutomaticAccreditationStatus } from '../automatic/useGetAutomaticAccreditationStatus';
import { saveTicket } from '../documents/saveTicket';
import { Tenures } from '../holdings/Tenures';
import { useAccreditation } from '../holdings/useAccreditation';
import { useHistory } from '../holdings/useHistory';
import { useTenures } from '../holdings/useTenures';
import { InfoSheet } from '../InfoSheet';
import { useGetSaleAndPurchasePrice } from '../trade/useGetSaleAndPurchasePrice';
import { useMepLimits } from '../trade/useMepLimits';
import { AccreditationTimeModal } from './AccreditationTimeModal';
import { MovementDetailModal } from './MovementDetailModal';
import { PurchaseTermModal } from './PurchaseTermModal';
import { TradingHead, type TradingSheet } from './TradingHead';
import { useFlow48 } from './useFlow48';

/** The trading screen: buys and sells dollars through bonds, and shows them until they are in the account. */
export function DolarMepMainScreen() {
  const mep = useStore(({ app }) => app.mep);
  const isAutomatic = useStore(({ app }) => app.dollarMEPAutomaticAccreditation);
  const sheets = useSheets<TradingSheet | 'legal' | 'blocked' | 'movement'>();
  const [movement, setMovement] = useState<MepHistoryItem>();
  const { loading: isOpeningReceipt, waitFor } = useLoading();

  const status = useGetMepUserStatus(mep.hasMepAccount);
  const automatic = useGetAutomaticAccreditationStatus(() => sheets.show('legal'));
  const flow48Enabled = useFlow48();
  const prices = useGetSaleAndPurchasePrice();
  const limits = useUnlessLate(useMepLimits(), status.mepUserStatusLoading);
  const { tenures, loadingTenures, refreshTenures } = useTenures(mep);
  const { history, loadingHistory, fetchHistory } = useHistory({ isCovered: status.mepUserStatusLoading });
  const { secondFactorModal, isAccrediting, accredit } = useAccreditation(mep.raw?.accountNumber ?? '');

  function openReceipt(of: MepHistoryItem) {
    sheets.close();
    void showDocument(waitFor(saveTicket(of)));
  }

  const { AABlockedStart: blockedStart, AABlockedEnd: blockedEnd } = useHelp().dolarMEP ?? {};
  const isLoadingLists = loadingTenures || loadingHistory;
  const loading =
    isLoadingLists ||
    prices.loading ||
    limits.loading ||
    status.mepUserStatusLoading ||
    isAccrediting ||
    isOpeningReceipt;
  const canOperate = status.userCanOperate || status.userEnableProducts === undefined; // the bank checks every order
  return (
    <ContainerParent
      backgroundColor={Colors.dodgerBlue}
      withPaddingBottom={false}
      loading={loading}
      testID="DolarMepMainScreen"
    >
      <Tenures
        head={
          <TradingHead
            prices={prices}
            limits={limits.answer}
            userCanOperate={canOperate}
            hasOperated={Boolean(history?.length)}
            flow48Enabled={flow48Enabled}
            show={sheets.show}
          />
        }
        tenures={tenures}
        history={history}
        loading={isLoadingLists}
        userCanAccredit={canOperate || status.hasInsufficientSocioEconomicLevel}
        flow48Enabled={flow48Enabled}
        automaticAccreditation={isAutomatic === true}
        retryAutomatic={automatic.hasFailed && !automatic.loading ? automatic.askAgain : undefined}
        hours={{ blockedStart, blockedEnd }}
        refreshTenures={refreshTenures}
        refreshHistory={fetchHistory}
        showFlowDisabledModal={() => sheets.show('flow48')}
        showBlockedModal={() => sheets.show('blocked')}
        showDetails={(chosen) => {
          setMovement(chosen);
          sheets.show('movement');
        }}
        accredit={accredit}
      />
      <SecondFactorModal ref={secondFactorModal} />
      <AutomaticAccreditationLegalModal {...sheets.of('legal')} />
      <AutomaticAccreditationModal blockedStart={blockedStart} blockedEnd={blockedEnd} />
      <InfoSheet
        {...sheets.of('blocked')}
        didi="yellowWarning"
        title={getText('dolarMep.notOnTime')}
        text={getText('dolarMep.blockedHours', { blockedStart, blockedEnd })}
        button={getText('ok')}
        testID="BlockedHoursModal"
      />
      <AccreditationTimeModal {...sheets.of('time')} />
      <PurchaseTermModal
        {...sheets.of('term')}
        purchasePrice={prices.purchasePrice}
        purchase48Price={prices.purchase48Price}
        flow48Enabled={flow48Enabled}
        showFlowDisabledModal={() => sheets.show('flow48')}
      />
      <InfoSheet
        {...sheets.of('saleInfo')}
        title={getText('dolarMep.mepSale')}
        text={getText('dolarMep.mepSaleSubtitle')}
        button={getText('back')}
        testID="SaleInfoModal"
      />
      <InfoSheet
        showGreyHeader
        {...sheets.of('flow48')}
        title={getText('dolarMep.flow48Disabled.title')}
        text={getText('dolarMep.flow48Disabled.subtitle')}
        button={getText('back')}
        testID="Flow48DisabledModal"
      />
      <MovementDetailModal {...sheets.of('movement')} movement={movement} onPressReceipt={openReceipt} />
    </ContainerParent>
  );
}
