import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The dot on a button that leads to something new. */
export const NewsDot = ({ style, testID }: { style?: StyleProp<ViewStyle>; testID: string }) => (
  <View style={[styles.dot, style]} testID={testID} />
);

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.newGreen },
});
