import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';

/** Opens the transfers over the home, so that going back returns to the balance. */
export function TransferTabButton() {
  const navigation = useNavigation();
  function open() {
    Analytics.track(Events.HOME_MAIN_BUTTONS.CLICK_BOTONERA_TRANSFERIR);
    navigation.navigate('TransferStack', { screen: 'TransfersHomeScreen' });
  }
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityLabel={getText('actions.toTransfer')}
      onPress={open}
      style={styles.tab}
      testID="TransfersNavigators.TabButton"
    >
      <View style={styles.circle}>
        <Zivu name="transferMoney" size={32} stroke={Colors.white} testID="HomeMainButtons.buttonTransfer" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 47,
    height: 47,
    borderRadius: 24,
    backgroundColor: Colors.dodgerBlue,
  },
});
