import { StyleSheet, View } from 'react-native';

import { CardText } from './CardText';

/** The field of the security code: asterisks, replaced by the digits as they are typed. */
export const CodeBox = ({ code, length, color }: { code: string; length: number; color: string }) => (
  <View style={[styles.box, { borderColor: color }]}>
    <CardText semiBold color={color} text={code.padEnd(length, '*')} />
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 8, paddingVertical: 2, borderWidth: 1, borderRadius: 4 },
});
