import { StyleSheet, View, type ViewStyle } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { Title } from '@/components/texts/Title';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  title?: string | undefined;
  subtitle?: string | undefined;
  frame: ViewStyle;
  testID: string;
};

/** A framed card of one title and one text. It stays mounted, so that a screen reader tells when it appears. */
export function NoticeCard({ visible, title, subtitle, frame, testID }: Props) {
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[styles.card, frame, !visible && { display: 'none' }]}
      testID={testID}
    >
      <Title text={title} />
      <BodyText color={Colors.gray3} text={subtitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
});
