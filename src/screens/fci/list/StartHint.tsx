import { StyleSheet, View } from 'react-native';

import { BodyText, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** A bubble that points up at the first fund, and opens it. It floats, so that it causes no layout shift. */
export const StartHint = ({ onPress }: { onPress: () => void }) => (
  <View accessibilityLiveRegion="polite" pointerEvents="box-none" style={styles.place}>
    <View style={styles.tip} />
    <Touchable onPress={onPress} style={[GlobalStyles.card, styles.bubble]} testID="StartHint">
      <BodyText color={Colors.blueText} text={getText('fci.startHint')} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '100%', left: 0, right: 0, alignItems: 'center', marginTop: 4 },
  tip: {
    width: 12,
    height: 12,
    marginBottom: -6,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: Colors.dodgerBlue,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
    zIndex: 1,
  },
  bubble: {
    elevation: 0, // otherwise Android draws it above the tip
    // Sets it off from the next fund, which is white, too.
    borderWidth: 1,
    borderColor: Colors.dodgerBlue,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
});
