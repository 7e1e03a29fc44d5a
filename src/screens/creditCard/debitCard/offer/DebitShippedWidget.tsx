import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AppPicture, ButtonPair, Title } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { DebitCard } from '@/services/DebitCardService.types';
import { Colors } from '@/theme/Colors';

import { DebitInfoModal } from '../DebitInfoModal';

/** Tells that a plastic card is on its way, with buttons to track and to activate it. */
export function DebitShippedWidget({ debitCard }: { debitCard: DebitCard }) {
  const { navigate } = useNavigation();
  const sheets = useSheets<'activate'>();
  const activate = () =>
    sheets.closeThen(() => {
      navigate('CreditCardStack', { screen: 'ActivateDebitScreen', params: { debitCard } });
      Analytics.track(Events.DEBITO.INTENCION_ACTIVAR_DEBITO);
    });
  return (
    <View style={styles.content}>
      <AppPicture name="visa" width={40} height={16} />
      <Title color={Colors.blueText} text={getText('debit.debitShipped')} />
      <ButtonPair
        buttons={[
          {
            inverted: true,
            label: getText('debit.followShipping'),
            onPressButton: () =>
              navigate('CreditCardStack', { screen: 'DebitTrackingScreen', params: { debitCard } }),
          },
          { label: getText('debit.activate'), onPressButton: () => sheets.show('activate') },
        ]}
      />
      <DebitInfoModal
        {...sheets.of('activate')}
        image="lu_switch"
        title={getText('debit.recibeCardQuestion')}
        subtitle={getText('debit.recibeCardQuestionInfo')}
        button={{ label: getText('debit.activate'), onPress: activate }}
        testID="ActivateDebitPrompt"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, padding: 16 },
});
