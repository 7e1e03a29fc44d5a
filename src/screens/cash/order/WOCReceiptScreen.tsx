import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { BottomModal, PagedList, SecondFactorModal } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { FlowTypes } from '@/constants/FlowTypes';
import { CashExtractionService } from '@/services/CashExtractionService';
import type { Extraction } from '@/services/CashExtractionService.types';
import { isOffered } from '@/services/flowStatus/isOffered';
import { currentDay } from '@/utils/bankToday';
import { useLoading } from '@/utils/useLoading';

import { ExtractionDetail } from './ExtractionDetail';
import { ExtractionRow } from './ExtractionRow';
import { repeatExtraction } from './repeatExtraction';

const PAGE = 10;
const getPage = async (page: number) =>
  (await CashExtractionService.getExtractions({ dateTo: currentDay(), page, pageSize: PAGE })).results;

/** The list of cash orders from the last twelve months, the latest first. */
export function WOCReceiptScreen() {
  const navigation = useNavigation();
  const secondFactor = useRef<SecondFactorModalHandle>(null);
  const { loading: processing, waitFor } = useLoading();
  const [shown, show] = useState<Extraction>();

  async function orderAgain(extraction: Extraction) {
    show(undefined);
    await modalsGone();
    const isOn = await waitFor(isOffered(FlowTypes.CASH_EXTRACTIONS));
    if (!isOn || !navigation.isFocused()) return;
    const getToken = async () => secondFactor.current?.getToken();
    await waitFor(repeatExtraction(extraction, getToken, navigation));
  }

  return (
    <>
      <PagedList
        loading={processing}
        withSeparator={false}
        service={getPage}
        pageSize={PAGE}
        renderItem={({ item }) => <ExtractionRow extraction={item} onPress={() => show(item)} />}
        contentContainerStyle={{ paddingTop: 16 }}
      />
      <BottomModal
        fullHeight
        showGreyHeader
        visible={shown !== undefined}
        onClose={() => show(undefined)}
        testID="ExtractionDetail"
      >
        {shown ? <ExtractionDetail extraction={shown} onRepeat={() => void orderAgain(shown)} /> : null}
      </BottomModal>
      <SecondFactorModal ref={secondFactor} />
    </>
  );
}
