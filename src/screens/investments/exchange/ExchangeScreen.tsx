import { StackActions } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BottomModal,
  ContainerParent,
  ExchangeItem,
  ListItem2,
  MovementsListHeader,
  PagedList2,
} from '@/components';
import { isArsCurrencyCode, isUsdCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { GenericScreenProps } from '@/navigation/GenericStackParams';
import { ExchangeService } from '@/services/ExchangeService';
import { reloadAccounts } from '@/services/reloadAccounts';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { currentDay } from '@/utils/bankToday';
import EventBus from '@/utils/EventBus';

import { AccountTitle } from './AccountTitle';
import { ForeignAccountHead } from './ForeignAccountHead';

const PAGE_SIZE = 10;

const titleOf = ({ currency }: SavingAccount) =>
  getText(isUsdCurrencyCode(currency) ? 'accountMovements.USDAccount' : 'accountMovements.genericAccount');

const askExchanges = (page: number) =>
  ExchangeService.getExchangeOperations({ dateTo: currentDay(), pgPage: page, pgSize: PAGE_SIZE });

/** An account in foreign currency: balance, prices, and what was exchanged. */
export default function ExchangeScreen({ navigation, route }: GenericScreenProps<'ExchangeScreen'>) {
  const accounts = useStore(({ app }) => app.accounts).filter(({ currency }) => !isArsCurrencyCode(currency));
  const [isListOpen, setListOpen] = useState(false);
  const account = accounts.find(({ cbu }) => cbu === route.params?.cbu) ?? accounts[0];

  useEffect(() => {
    void reloadAccounts();
    const subscription = EventBus.add('refreshAccountData', () => void reloadAccounts());
    return () => EventBus.remove(subscription);
  }, []);

  const title = account && titleOf(account);
  const canChoose = accounts.length > 1;
  useLayoutEffect(() => {
    const headerTitle = () => (
      <AccountTitle title={title} onPress={canChoose ? () => setListOpen(true) : undefined} />
    );
    navigation.setOptions({ headerTitle });
  }, [navigation, title, canChoose]);

  if (!account) return <ContainerParent loading testID="ExchangeScreen" />;
  return (
    <ContainerParent backgroundColor={Colors.dodgerBlue} withPaddingBottom={false} testID="ExchangeScreen">
      <ForeignAccountHead account={account} />
      <MovementsListHeader />
      <View style={styles.list}>
        <PagedList2
          service={askExchanges}
          pageSize={PAGE_SIZE}
          onFailure={showGenericError}
          keyExtractor={({ operation }, index) => `${operation.created}/${index}`}
          renderItem={({ item }) => <ExchangeItem item={item} />}
          onUpdateData={() => EventBus.fire('refreshAccountData')}
        />
      </View>
      <BottomModal
        showGreyHeader
        visible={isListOpen}
        onClose={() => setListOpen(false)}
        title={getText('accountMovements.accountSelect')}
      >
        {accounts.map((each) => (
          <ListItem2
            key={each.cbu}
            title={titleOf(each)}
            subtitle={each.alias}
            onPress={() => {
              setListOpen(false);
              navigation.dispatch(StackActions.replace('ExchangeScreen', { cbu: each.cbu }));
            }}
          />
        ))}
      </BottomModal>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.white },
});
