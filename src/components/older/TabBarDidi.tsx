import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  nameDidi: PictureName;
  colorDidi?: string | undefined;
  text: string;
  colorText: string;
  id?: string | undefined;
  onPressTab?: ((id?: string) => void) | undefined;
};

/** A tab of a tab bar: a picture above its name. */
export function TabBarDidi({ nameDidi, colorDidi, text, colorText, id, onPressTab = noop }: Props) {
  return (
    <Touchable accessibilityRole="tab" onPress={() => onPressTab(id)} style={styles.tab}>
      <AppPicture name={nameDidi} size={32} tintColor={colorDidi} />
      <TextView
        medium
        align="center"
        lines={1}
        size={FontSizes.fontTabHome}
        color={colorText}
        text={text}
        maxFontSizeMultiplier={1}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { width: 70, height: 47, alignItems: 'center', justifyContent: 'center' },
});
