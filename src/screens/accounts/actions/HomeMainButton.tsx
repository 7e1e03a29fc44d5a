import { StyleSheet, View } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { ActionItem } from './ActionItem';

/** A round button on the blue header of an account page. */
export function HomeMainButton({ item, marginTop = 0 }: { item: ActionItem; marginTop?: number }) {
  const { didi, name, onPressItem, testID, greenLabel, didiHighlight = false } = item;
  return (
    <Touchable onPress={onPressItem} style={[styles.button, { paddingTop: marginTop }]} testID={testID}>
      <View style={[styles.circle, didiHighlight && styles.frame]}>
        <Zivu name={didi} size={32} stroke={Colors.white} />
      </View>
      <TextView align="center" size={FontSizes.eleven} color={Colors.white} text={name} />
      {greenLabel ? (
        <View style={[styles.badge, { top: marginTop - 8 }]}>
          <TextView
            semiBold
            size={FontSizes.eight}
            color={Colors.blueGoal}
            text={greenLabel}
            maxFontSizeMultiplier={1}
          />
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center' },
  circle: {
    width: 40,
    height: 40,
    marginBottom: 4,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteTransparent,
  },
  frame: { borderRadius: 6, borderWidth: 1, borderColor: '#FFFFFF80' },
  badge: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: Colors.mintyGreen,
  },
});
