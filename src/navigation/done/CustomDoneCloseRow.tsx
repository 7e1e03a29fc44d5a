import { StyleSheet } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { CircleDidiButton } from './CircleDidiButton';

type CustomDoneCloseRowProps = { onCloseScreen: () => void; testID?: string };

export function CustomDoneCloseRow({ onCloseScreen, testID }: CustomDoneCloseRowProps) {
  return (
    <CircleDidiButton
      uri="close"
      label={getText('close')}
      tintColor={Colors.white}
      containerStyle={styles.right}
      testID={testID}
      onPress={onCloseScreen}
    />
  );
}

/** The negative margin puts the cross where headers have their buttons. */
const styles = StyleSheet.create({ right: { alignSelf: 'flex-end', margin: -12 } });
