import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { EnumCardTypes } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { copyAndTell } from '@/utils/copyAndTell';
import { useIsInFront } from '@/utils/useIsInFront';

import type { CreditCardScreenProps } from '../../CreditCardStackParams';
import { CarouselPromotionsDebit } from '../CarouselPromotionsDebit';
import { DebitCardActionItem } from '../DebitCardActionItem';
import { DebitCardActions } from '../DebitCardActions';
import { DebitCardBanner } from '../DebitCardBanner';
import { DebitCardFace } from '../DebitCardFace';
import { DebitCardNote } from '../DebitCardNote';
import { DebitCardPage } from '../DebitCardPage';
import { DebitInfoModal } from '../DebitInfoModal';
import { DebitLimitModal } from '../DebitLimitModal';
import { DebitSwitchItem } from '../DebitSwitchItem';
import { PhysicalDebitCardWidget } from '../offer/PhysicalDebitCardWidget';
import { dailyLimit } from './dailyLimit';
import { useVirtualCard } from './useVirtualCard';

const events = Events.DEBITO;
const COPIED_ABOVE = 60;

/** The page of the virtual debit card: its data to pay online, and the offer of a plastic card. */
export function VirtualDebitCardScreen({ route }: CreditCardScreenProps<'VirtualDebitCardScreen'>) {
  const { card: first, debitCardWidget, debitCardStatus } = route.params;
  const sheets = useSheets<'limit' | 'report' | 'reported'>();
  const { card, loading, retry, ...actions } = useVirtualCard(first, () => sheets.show('reported'));
  const limit = card && dailyLimit(card.limits);
  const [dataHidden, setDataHidden] = useState(true);
  const isInFront = useIsInFront();
  const isFocused = useIsFocused();
  // Hides the data when the customer leaves the page: somebody else may see the screen when they come back.
  if (!isFocused && !dataHidden) setDataHidden(true);

  function toggleData() {
    Analytics.track(events.MOSTRAR_DATOS_DVIRTUAL);
    setDataHidden(!dataHidden);
  }
  function copyName() {
    Analytics.track(events.COPIAR_NOMBRE_DVIRTUAL);
    void copyAndTell(card?.name ?? '', { place: COPIED_ABOVE });
  }
  function copyNumber() {
    Analytics.track(events.COPIAR_NUMERO_DVIRTUAL);
    void copyAndTell(card?.number ?? '', { place: COPIED_ABOVE, isSensitive: true });
  }
  function askForReport() {
    Analytics.track(events.INTENCION_DENUNCIA_DVIRTUAL);
    sheets.show('report');
  }
  function report() {
    setDataHidden(true);
    sheets.closeThen(() => void actions.report());
  }
  function acceptSuccessor() {
    sheets.close();
    Analytics.track(events.ACCION_DENUNCIA_DVIRTUAL);
  }

  return (
    <>
      <DebitCardPage
        loading={loading}
        face={
          <DebitCardFace
            showDetailData
            debitCard={card}
            hidden={dataHidden || !isInFront}
            loading={loading}
            disabled={limit === undefined}
            onPress={() => sheets.show('limit')}
          />
        }
        testID="VirtualDebitCardScreen"
      >
        <View>
          <View style={styles.actions}>
            <DebitSwitchItem
              title={getText('debit.hideData')}
              didi="eye_off"
              hidden={!dataHidden}
              onPress={toggleData}
            />
            <DebitCardActions>
              <DebitCardActionItem
                action={{ title: getText('debit.copyName'), didi: 'copy', hidden: dataHidden }}
                onPress={copyName}
              />
              <DebitCardActionItem
                action={{ title: getText('debit.copyNumber'), didi: 'copy', hidden: dataHidden }}
                onPress={copyNumber}
              />
              <DebitCardActionItem
                action={{ title: getText('debit.reportCard'), didi: 'lock' }}
                onPress={askForReport}
              />
            </DebitCardActions>
          </View>
          <DebitCardNote>
            {retry ? <RetryLink onPress={retry} style={styles.note} /> : null}
            {loading || retry || card?.cvv2 ? null : (
              <BodyText
                align="center"
                color={Colors.grapefruit}
                text={getText('debit.noCodeDebit')}
                style={styles.note}
              />
            )}
          </DebitCardNote>
        </View>
        <DebitCardBanner typeDebit={EnumCardTypes.DIGITAL} />
        <PhysicalDebitCardWidget debitCardStatus={debitCardStatus} debitCard={debitCardWidget} />
        <CarouselPromotionsDebit isPhysicalCard={false} />
      </DebitCardPage>

      <DebitLimitModal
        {...sheets.of('limit')}
        title={getText('dolarMep.dailyLimits')}
        subtitle={getText('dolarMep.toBuy')}
        amount={limit ?? 0}
      />
      <DebitInfoModal
        {...sheets.of('report')}
        title={getText('debit.reportVirtualCard')}
        subtitle={getText('debit.reportVirtualCardInfo')}
        button={{ label: getText('debit.report'), onPress: report }}
        testID="ReportVirtualCard"
      />
      <DebitInfoModal
        {...sheets.of('reported')}
        title={getText('debit.confirmVirtualReport')}
        subtitle={getText('debit.confirmVirtualReportInfo')}
        button={{ label: getText('ok'), onPress: acceptSuccessor }}
        testID="VirtualCardReported"
      />
    </>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 12 },
  note: { paddingTop: 24, paddingBottom: 8 },
});
