import { ScrollView, StyleSheet } from 'react-native';

import { AppPicture, BorderRadiusCard, ContainerParent, Heading, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { openPayServiceConfirm } from './openPayServiceConfirm';

/** The page that asks whether to pay the due amount or another one. */
export function SelectPaymentScreen({ navigation, route }: PaymentsScreenProps<'SelectPaymentScreen'>) {
  const { service, account } = route.params;
  return (
    <ContainerParent testID="SelectPaymentScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <Heading align="center" text={getText('payments.paymentQuestion')} />
          <ListItem2
            chevron
            title={Formatter.currency(service.amount)}
            subtitle={
              service.paymentDue && `${getText('payments.expiration')}: ${Formatter.date(service.paymentDue)}`
            }
            onPress={() => openPayServiceConfirm({ service, account, navigation })}
            style={GlobalStyles.card}
          />
          <ListItem2
            chevron
            left={<AppPicture name="extraccion_v_2" tintColor={Colors.dodgerBlue} />}
            title={getText('payments.anotherAmount')}
            onPress={() => navigation.navigate('DiferentAmountScreen', { service, account })}
            style={GlobalStyles.card}
          />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 } });
