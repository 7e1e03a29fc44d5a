import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModalMultiple, LinkText } from '@/components';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void; title: string; text: string; link: string };

/** A sheet that explains one of the legal conditions. */
export const SpecialConditionInfoModal = ({ visible, onClose, title, text, link }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} title={title} testID="SpecialConditionInfoModal">
    <View style={styles.content}>
      <BodyText color={Colors.newGray} text={text} />
      <LinkText
        semiBold
        align="center"
        accessibilityRole="link"
        text={getText('OB.selectPep.PEPLink')}
        onPress={() => void openUrl(link)}
        style={styles.link}
      />
    </View>
  </BottomModalMultiple>
);

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 24, gap: 8 },
  link: { alignSelf: 'center', padding: 12 },
});
