import { StyleSheet, View } from 'react-native';

import { Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

export type TradeAction = 'purchase' | 'sale';

type Props = {
  action: TradeAction;
  setAction: (action: TradeAction) => void;
  accountSelected: (currency: 'ARS' | 'USD') => void;
};

const options = [
  { action: 'purchase', currency: 'ARS', testID: 'purchaseSelector' },
  { action: 'sale', currency: 'USD', testID: 'sellSelector' },
] as const;

/** The tabs to switch between buying and selling. */
export const BuySellSelector = ({ action: selected, setAction, accountSelected }: Props) => (
  <View role="tablist" style={styles.row}>
    {options.map(({ action, currency, testID }) => (
      <Touchable
        key={action}
        role="tab"
        aria-selected={action === selected}
        onPress={() => {
          setAction(action);
          accountSelected(currency);
        }}
        style={[styles.option, action === selected && styles.selected]}
        testID={testID}
      >
        <Title
          align="center"
          color={action === selected ? Colors.brandBlue : Colors.white}
          text={getText(`dolarMep.${action}`)}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  option: { flex: 1, minHeight: 44, justifyContent: 'center', borderRadius: 8 },
  selected: { backgroundColor: Colors.white },
});
