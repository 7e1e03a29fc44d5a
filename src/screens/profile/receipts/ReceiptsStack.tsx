import { StyleSheet } from 'react-native';

import { BorderRadiusCard } from '@/components';
import { getText } from '@/i18n/getText';
import { createTopTabs } from '@/navigation/createTopTabs';
import { Colors } from '@/theme/Colors';

import { cryptoReceipts } from './kinds/cryptoReceipts';
import { exchangeReceipts } from './kinds/exchangeReceipts';
import { fixedTermReceipts } from './kinds/fixedTermReceipts';
import { paymentReceipts } from './kinds/paymentReceipts';
import { transferReceipts } from './kinds/transferReceipts';
import { walletReceipts } from './kinds/walletReceipts';
import { ReceiptsList } from './ReceiptsList';

const Tab = createTopTabs();

const FixedTermsReceipts = () => <ReceiptsList kind={fixedTermReceipts} />;
const TransfersReceipts = () => <ReceiptsList kind={transferReceipts} />;
const ExchangeReceipts = () => <ReceiptsList kind={exchangeReceipts} />;
const PaymentsReceipts = () => <ReceiptsList kind={paymentReceipts} />;
const ModoReceiptsScreen = () => <ReceiptsList kind={walletReceipts} />;
const CryptoReceiptsScreen = () => <ReceiptsList kind={cryptoReceipts} />;

/** The receipts of the customer's operations, with a tab for each kind. The generic stack draws the header. */
export default function ReceiptsStack() {
  const titled = { title: getText('moreInformation.receipts') };
  return (
    <BorderRadiusCard customStyle={styles.page}>
      <Tab.Navigator scrollable tabStyle={styles.tab}>
        <Tab.Screen name="FixedTermsReceipts" component={FixedTermsReceipts} initialParams={titled} />
        <Tab.Screen name="TransfersReceipts" component={TransfersReceipts} initialParams={titled} />
        <Tab.Screen name="ExchangeReceipts" component={ExchangeReceipts} initialParams={titled} />
        <Tab.Screen name="PaymentsReceipts" component={PaymentsReceipts} initialParams={titled} />
        <Tab.Screen name="ModoReceiptsScreen" component={ModoReceiptsScreen} initialParams={titled} />
        <Tab.Screen name="CryptoReceiptsScreen" component={CryptoReceiptsScreen} initialParams={titled} />
      </Tab.Navigator>
    </BorderRadiusCard>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 0, backgroundColor: Colors.white },
  tab: { backgroundColor: Colors.white },
});
