import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MiniCardImage, MyButton, Title } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { accountIn } from '@/store/accountIn';
import { useStore } from '@/store/useStore';
import { whileSpinning } from '@/store/whileSpinning';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { inTime } from '@/utils/inTime';
import { whileHere } from '@/utils/whileHere';

import type { CreditCardNavigation } from '../../CreditCardStackParams';
import { EnterMoneyModal } from './EnterMoneyModal';
import { PhysicalDebitCardStories } from './PhysicalDebitCardStories';

/** The balance in pesos that a customer needs to request a plastic card. */
const LEAST_BALANCE = 5000;

const haveEnough = (accounts: SavingAccount[]) =>
  (accountIn('ARS', accounts)?.countableBalance ?? 0) >= LEAST_BALANCE;

/** Reloads a balance that is too low: money may have arrived since the login. */
async function canRequest(known: SavingAccount[]): Promise<boolean> {
  if (haveEnough(known)) return true;
  const now = inTime(SavingAccountService.getBalances);
  return haveEnough(await whileSpinning(now.catch(() => known)));
}

/** Offers a plastic card to customers who only have the virtual one. */
export function PhysicalDebitCardBanner() {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const accounts = useStore(({ app }) => app.accounts);
  const sheets = useSheets<'stories' | 'money'>();

  async function request() {
    if (!(await whileHere(canRequest(accounts)))) return sheets.show('money');
    Analytics.track(Events.DEBITO.INTENCION_SOLICITUD_DEBITO_FISICA);
    sheets.show('stories');
  }
  return (
    <View style={[GlobalStyles.card, styles.offer]}>
      <View style={styles.words}>
        <Title text={getText('creditCardPaymentModal.thePhysicalCardCanBeYours')} />
        <MyButton
          label={getText('creditCardPaymentModal.requestCard')}
          onPressButton={() => void request()}
        />
      </View>
      <MiniCardImage hideBottomText />
      <PhysicalDebitCardStories
        visible={sheets.of('stories').visible}
        onClose={sheets.close}
        onRequest={() => navigate('DebitCardRequestScreen')}
      />
      <EnterMoneyModal {...sheets.of('money')} />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1, gap: 4 },
});
