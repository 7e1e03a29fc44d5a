import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { ListItem2 } from '@/components/lists/ListItem2';
import { Colors } from '@/theme/Colors';
import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';

export type GroupedButton = {
  title: string;
  /** Shown beside the title. */
  labelTitle?: ReactElement | undefined;
  /** The name of a picture. `didiSvg`, the name of a drawing, takes precedence. */
  didi?: PictureName | undefined;
  didiSvg?: DrawingName | undefined;
  onPress: () => void;
  testID?: string | undefined;
};

type Props = { buttons?: readonly GroupedButton[] | undefined; style?: StyleProp<ViewStyle> };

/** The main actions of a feature, on one card. */
export function ButtonGroup({ buttons = [], style }: Props) {
  return (
    <View style={[GlobalStyles.card, style]}>
      {buttons.map(({ title, labelTitle, didi, didiSvg, onPress, testID }, index) => (
        <ListItem2
          key={title}
          title={title}
          labelTitle={labelTitle}
          onPress={onPress}
          underline={index < buttons.length - 1}
          underlineStyle={styles.line}
          left={
            <View style={styles.tile}>
              {didiSvg ? <Zivu name={didiSvg} size={22} stroke={Colors.white} /> : null}
              {didi && !didiSvg ? <AppPicture name={didi} size={22} tintColor={Colors.white} /> : null}
            </View>
          }
          style={styles.row}
          testID={testID}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, marginVertical: 0 },
  line: { width: '100%' },
  tile: {
    width: 36,
    height: 36,
    borderRadius: 8,
    backgroundColor: Colors.dodgerBlue,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
