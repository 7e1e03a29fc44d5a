import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, Switch } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

type Props = { switchOnlyAddService: boolean; setSwitchOnlyAddService: (on: boolean) => void };

/** A switch to save a service without paying it now. */
export function OnlyAddServiceCard({ switchOnlyAddService, setSwitchOnlyAddService }: Props) {
  const label = getText('payments.pmc.onlyAddText');
  function toggle() {
    if (!switchOnlyAddService) Analytics.track(Events.PMC.ACCION_AGREGAR_SERVICIO);
    setSwitchOnlyAddService(!switchOnlyAddService);
  }
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <BodyText bold text={label} />
        <SecondLine text={getText('payments.pmc.addServiceText')} />
      </View>
      <Switch accessibilityLabel={label} active={switchOnlyAddService} onToogle={toggle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...frame,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 16,
    padding: 16,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 4 },
});
