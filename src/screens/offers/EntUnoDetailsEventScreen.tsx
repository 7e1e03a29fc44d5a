import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  AppPicture,
  BodyText,
  BorderRadiusCard,
  Chip,
  ContainerParent,
  Heading,
  MyButton,
  SecondLine,
  TextView,
  Title,
} from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { GenericScreenProps } from '@/navigation/GenericStackParams';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { formatDateTicket } from '@/utils/formatDateTicket';
import { openExternalUrl } from '@/utils/openExternalUrl';

import { OutOfAppModal } from './OutOfAppModal';

const { INTENCION_PAGO_ENTRADA_UNO, ACCION_ENTRADA_UNO, ACCION_VOLVER_ENTRADA_UNO } = Events.ENTRADA_UNO;

/** The event tickets that are kept for the customer, with a link to the seller's page, where they are paid. */
export default function EntUnoDetailsEventScreen({ route }: GenericScreenProps<'EntUnoDetailsEventScreen'>) {
  const { numberOfTickets, paymentAmount, paymentUrl, groupOneEvent } = route.params ?? {};
  const { height } = useWindowDimensions();
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => Analytics.track(INTENCION_PAGO_ENTRADA_UNO), []);

  /** Opens the seller's page. The dialog stays open, for customers who come back without having paid. */
  function leave() {
    Analytics.track(ACCION_ENTRADA_UNO);
    if (paymentUrl) void openExternalUrl(paymentUrl);
  }

  function stay() {
    Analytics.track(ACCION_VOLVER_ENTRADA_UNO);
    setLeaving(false);
  }

  if (!route.params) return null;
  return (
    <ContainerParent backgroundColor={Colors.cardBackgroundGray} testID="EntUnoDetailsEventScreen">
      <BorderRadiusCard customStyle={styles.body}>
        <ScrollView>
          <View style={styles.event}>
            <AppPicture name="entradaUnoVarnel" width="100%" height={0.45 * height} />
          </View>
          <View style={styles.page}>
            <Title accessibilityRole="header" text={getText('entUnoDetailsEvent.yourTicket')} />
            <View style={[GlobalStyles.card, styles.tickets]}>
              {numberOfTickets ? <Chip text={`x${numberOfTickets}`} /> : null}
              {paymentAmount === undefined ? null : (
                <Heading text={Formatter.currencyWithSpace(paymentAmount)} />
              )}
            </View>
            <TextView
              bold
              align="center"
              color={Colors.mineShaft}
              text={getText('entUnoDetailsEvent.title')}
              style={styles.call}
            />
            <BodyText align="center" text={getText('entUnoDetailsEvent.subtitle')} />
          </View>
        </ScrollView>
        <View style={styles.foot}>
          <SecondLine
            align="center"
            text={`${getText('entUnoDetailsEvent.linkDueDate')} ${formatDateTicket(groupOneEvent?.ticketExpirationDate)}`}
          />
          <MyButton
            label={getText('entUnoDetailsEvent.buttonLabel')}
            disabled={!paymentUrl}
            onPressButton={() => setLeaving(true)}
          />
        </View>
      </BorderRadiusCard>
      <OutOfAppModal show={isLeaving} onSuccess={leave} onDismiss={stay} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 0 },
  event: { backgroundColor: Colors.black },
  page: { gap: 8, padding: 16 },
  tickets: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  call: { marginTop: 16 },
  foot: { padding: 16, paddingTop: 8 },
});
