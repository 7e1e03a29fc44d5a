import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { MyButton, type MyButtonProps } from './MyButton';

type Props = { buttons: readonly (MyButtonProps | false | undefined)[]; style?: StyleProp<ViewStyle> };

/** Two buttons side by side, or one above the other where their words need the room. */
export function ButtonPair({ buttons, style }: Props) {
  const { fontScale } = useWindowDimensions();
  const half = { flexGrow: 1, flexBasis: 48 + 88 * fontScale, marginTop: 0, alignSelf: 'stretch' } as const;
  return (
    <View style={[styles.pair, style]}>
      {buttons.map((button) =>
        button ? (
          <MyButton key={button.label} fullWidth={false} padding={4} styles={half} {...button} />
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12 },
});
