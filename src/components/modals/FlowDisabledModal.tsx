import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Heading } from '@/components/texts/Heading';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { BottomModalMultiple } from './BottomModalMultiple';

type FlowDisabledModalProps = {
  visible: boolean;
  title: string;
  subtitle: string;
  onCancel: () => void;
  onPress: () => void;
};

/** Says that the bank has switched a feature off, and why. */
export function FlowDisabledModal({ visible, title, subtitle, onCancel, onPress }: FlowDisabledModalProps) {
  return (
    <BottomModalMultiple visible={visible} onClose={onCancel} testID="FlowDisabledModal">
      <View style={styles.content}>
        <Heading align="center" text={title} />
        <TextView align="center" text={subtitle} color={Colors.mineShaft} />
        <MyButton label={getText('ok')} onPressButton={onPress} styles={styles.button} />
      </View>
    </BottomModalMultiple>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24, gap: 8 },
  button: { marginTop: 16 },
});
