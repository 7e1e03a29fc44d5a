import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { useDoneParams } from './useDoneParams';

export function DoneScreenHeader() {
  const { headerTitle } = useDoneParams();
  return (
    <View style={styles.row}>
      <TextView
        bold
        align="center"
        size={FontSizes.twenty}
        color={Colors.white}
        maxFontSizeMultiplier={1.5}
        text={headerTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 56, paddingHorizontal: 16 } });
