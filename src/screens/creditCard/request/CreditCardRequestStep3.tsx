import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { monthlyPrice } from '@/components/cards/monthlyPrice';
import { cardTierNames } from '@/constants/cardTierNames';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import SessionStore from '@/store/SessionStore';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { useLoading } from '@/utils/useLoading';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { AcceptTermsCheck } from './AcceptTermsCheck';
import { RequestPage } from './RequestPage';
import { RequestSummaryRow } from './RequestSummaryRow';
import { requestOnce } from './requestOnce';
import { saveTermAndCond } from './saveTermAndCond';

const { ERROR_SOLICITUD_TC_TYC, ERROR_SOLICITUD_TC_VER_COSTOS } = Events.TARJETA_DE_CREDITO;

/** The last step of a card request: a summary to check, and the button that sends it. */
export function CreditCardRequestStep3({ navigation, route }: RequestScreenProps<'CreditCardRequestStep3'>) {
  const { saveAddress = false, isUpgrade = false } = route.params;
  const account = useAccountIn('ARS');
  const [draft] = useState(() => ({ ...SessionStore.creditCardRequest }));
  const [request] = useState(() => requestOnce(navigation, { saveAddress, isUpgrade }));
  const [isOff, setOff] = useState(true);
  const { loading, waitFor } = useLoading();
  const { address, cardTypes } = draft;
  const tier = cardTypes?.type ?? 'STANDARD';

  const show = (path: Promise<string>, event: typeof ERROR_SOLICITUD_TC_TYC) =>
    void showDocument(waitFor(path), () => {
      Analytics.track(event);
      showGenericError();
    });

  return (
    <RequestPage
      step={2}
      title={getText('creditCardRequest.step3Title')}
      loading={loading}
      foot={
        <>
          <AcceptTermsCheck onCheckClick={setOff} />
          <MyButton
            label={getText('confirm')}
            disabled={isOff}
            onPressButton={() => void waitFor(request({ draft, account }))}
            testID="CreditCardRequestStep3.buttonConfirm"
          />
        </>
      }
      testID="CreditCardRequestStep3"
    >
      <View style={styles.card}>
        <CreditCardLimitFace segmentCard={tier === 'BLACK' ? tier : 'STANDARD'} />
      </View>
      <View>
        <RequestSummaryRow
          title={getText('creditCardRequest.creditCard')}
          description={`American Express ${cardTierNames[tier]}`}
          titleButton={getText('tyc')}
          actionButton={() => show(saveTermAndCond(draft, account), ERROR_SOLICITUD_TC_TYC)}
        />
        <RequestSummaryRow
          title={getText('creditCardRequest.addressDelivered')}
          description={[
            address?.title.trimEnd(),
            address?.location.description,
            address?.province.description,
          ].join(', ')}
          titleButton={getText('change')}
          actionButton={() => navigation.navigate('CreditCardRequestStep2', { isUpgrade })}
        />
        <RequestSummaryRow
          title={getText('benefits.monthlyMembership')}
          description={monthlyPrice(cardTypes?.price)}
          titleButton={getText('creditCardRequest.chargesAndCommissions')}
          actionButton={() => show(CreditCardsService.annexesPrice(), ERROR_SOLICITUD_TC_VER_COSTOS)}
        />
      </View>
    </RequestPage>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 10 } });
