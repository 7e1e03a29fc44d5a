import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { EnumCardTypes } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardScreenProps } from '../../CreditCardStackParams';
import { CarouselPromotionsDebit } from '../CarouselPromotionsDebit';
import { DebitCardActionItem } from '../DebitCardActionItem';
import { DebitCardActions } from '../DebitCardActions';
import { DebitCardBanner } from '../DebitCardBanner';
import { DebitCardFace } from '../DebitCardFace';
import { DebitCardNote } from '../DebitCardNote';
import { DebitCardPage } from '../DebitCardPage';
import { DebitInfoModal } from '../DebitInfoModal';
import { useDebitDetail } from '../useDebitDetail';
import { ActivatedNotice } from './ActivatedNotice';
import { ReportDebitCardModal } from './ReportDebitCardModal';
import { resetPinOnce } from './resetPinOnce';

const { ACCION_BLANQUEAR_PIN_DEBITO, INTENCION_BLANQUEAR_PIN_DEBITO, VER_CAJEROS_DEBITO } = Events.DEBITO;

/** The page of the plastic debit card. It hides the number and the security code, which are printed on the card. */
export function DebitCardScreen({ navigation, route }: CreditCardScreenProps<'DebitCardScreen'>) {
  const { card } = route.params;
  const { answer: printed, loading, askAgain } = useDebitDetail(card);
  const { loading: isResetting, waitFor } = useLoading();
  const sheets = useSheets<'pin' | 'pin is blank' | 'report'>();

  function seeMachines() {
    navigation.navigate('DebitAtmsScreen');
    Analytics.track(VER_CAJEROS_DEBITO);
  }
  function askForReset() {
    sheets.show('pin');
    Analytics.track(INTENCION_BLANQUEAR_PIN_DEBITO);
  }
  async function resetPin() {
    Analytics.track(ACCION_BLANQUEAR_PIN_DEBITO);
    await resetPinOnce(() => sheets.show('pin is blank'))(card.token);
  }

  return (
    <>
      <DebitCardPage
        loading={loading || isResetting}
        face={
          <DebitCardFace
            hidden
            showDetailData
            disabled
            isPhysical
            debitCard={{ ...card, expirationDate: printed?.expirationDate }}
            loading={loading}
          />
        }
        testID="DebitCardScreen"
      >
        <View>
          <DebitCardActions>
            <DebitCardActionItem
              action={{ title: getText('debit.nearATMs'), didi: 'gps' }}
              onPress={seeMachines}
            />
            <DebitCardActionItem
              action={{ title: getText('debit.resetPIN'), didi: 'pin' }}
              onPress={askForReset}
            />
            <DebitCardActionItem
              action={{ title: getText('debit.reportCard'), didi: 'lock' }}
              onPress={() => sheets.show('report')}
            />
          </DebitCardActions>
          <DebitCardNote>
            {printed || loading ? null : <RetryLink onPress={askAgain} style={styles.retry} />}
          </DebitCardNote>
        </View>
        <DebitCardBanner typeDebit={EnumCardTypes.PHYSICAL} />
        <CarouselPromotionsDebit isPhysicalCard />
      </DebitCardPage>

      <DebitInfoModal
        {...sheets.of('pin')}
        title={getText('debit.resetPinQuestion')}
        subtitle={getText('debit.resetPinQuestionInfo')}
        button={{
          label: getText('debit.resetPin'),
          onPress: () => sheets.closeThen(() => void waitFor(resetPin())),
        }}
        testID="ResetPin"
      />
      <DebitInfoModal
        {...sheets.of('pin is blank')}
        title={getText('debit.resetPinConfirm')}
        subtitle={getText('debit.resetPinConfirmInfo')}
        button={{
          label: getText('debit.seeNearATMs'),
          onPress: () => sheets.closeThen(() => navigation.navigate('DebitAtmsScreen')),
        }}
        testID="PinReset"
      />
      <ReportDebitCardModal {...sheets.of('report')} />
      <ActivatedNotice />
    </>
  );
}

const styles = StyleSheet.create({ retry: { paddingTop: 24, paddingBottom: 8 } });
