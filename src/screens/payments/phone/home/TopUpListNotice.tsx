import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { title: string; button?: string; onPress?: () => void };

/** A notice that says why a list is empty, with a button if that can be changed. */
export const TopUpListNotice = ({ title, button, onPress }: Props) => (
  <View style={styles.notice}>
    <BodyText align="center" color={Colors.newGray} text={title} />
    {button ? <MyButton fullWidth={false} label={button} onPressButton={onPress} /> : null}
  </View>
);

const styles = StyleSheet.create({ notice: { gap: 16, padding: 32 } });
