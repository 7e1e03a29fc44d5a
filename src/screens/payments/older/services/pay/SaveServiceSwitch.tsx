import { StyleSheet, View } from 'react-native';

import { BodyText, Switch } from '@/components';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';

/** A switch to save the service that is being paid. */
export function SaveServiceSwitch({ screen }: { screen: ConfirmScreenHandle }) {
  const { switchEnabled } = screen.state;
  const label = getText('payments.wantToAddService');
  return (
    <View style={styles.row}>
      <BodyText text={label} style={styles.label} />
      <Switch
        accessibilityLabel={label}
        active={switchEnabled}
        onToogle={() => screen.setState({ switchEnabled: !switchEnabled })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  label: { flex: 1 },
});
