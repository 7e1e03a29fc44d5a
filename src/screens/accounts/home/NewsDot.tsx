import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

/** Tells that there is something new behind a drawing. */
export const NewsDot = ({ style, testID }: { style?: StyleProp<ViewStyle>; testID: string }) => (
  <View style={[styles.dot, style]} testID={testID} />
);

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.newGreen },
});
