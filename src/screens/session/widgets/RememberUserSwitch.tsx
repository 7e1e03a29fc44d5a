import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Switch } from '@/components/selection/Switch';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';

type Props = { value: boolean; onValueChange: () => void };

/** The switch to remember the user name. Its label can be pressed too, but only the switch gets the focus. */
export function RememberUserSwitch({ value, onValueChange }: Props) {
  const label = getText('login.rememberUser');
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onValueChange} style={styles.row}>
      <Switch
        accessibilityLabel={label}
        active={value}
        onToogle={onValueChange}
        testID="LoginScreen.rememberUser"
      />
      <BodyText text={label} style={styles.label} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 12, minHeight: 44 },
  label: { flexShrink: 1 },
});
