import { StyleSheet, View } from 'react-native';

import { Switch, TextView } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { switchOnlyAddService: boolean; setSwitchOnlyAddService: (on: boolean) => void };

/** Lets the customer save a service now and pay it once it bills. */
export function OnlyAddServiceCard({ switchOnlyAddService, setSwitchOnlyAddService }: Props) {
  const label = getText('payments.pmc.onlyAddText');
  function toggle() {
    if (!switchOnlyAddService) Analytics.track(Events.PMC.ACCION_AGREGAR_SERVICIO);
    setSwitchOnlyAddService(!switchOnlyAddService);
  }
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <TextView bold size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={label} />
        <TextView
          size={FontSizes.fontMin}
          color={Colors.newGray}
          text={getText('payments.pmc.addServiceText')}
        />
      </View>
      <Switch accessibilityLabel={label} active={switchOnlyAddService} onToogle={toggle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 4 },
});
