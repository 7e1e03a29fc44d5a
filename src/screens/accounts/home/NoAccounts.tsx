import { StyleSheet, View } from 'react-native';

import { BodyText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { whileHere } from '@/utils/whileHere';

const askAgain = () => whileHere(SavingAccountService.getSavingsAccount()).catch(showGenericError);

const words = { align: 'center', color: Colors.white } as const;

/** The home of a customer whose last account was closed a moment ago. */
export const NoAccounts = () => (
  <View style={styles.page}>
    <BodyText {...words} text={getText('noData')} />
    <Title {...words} text={getText('retry')} onPress={() => void askAgain()} style={styles.retry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32 },
  retry: { padding: 16 },
});
