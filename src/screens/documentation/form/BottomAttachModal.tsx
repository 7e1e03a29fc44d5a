import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, CircleButton } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  onClose: () => void;
  onGone: () => void;
  onPhoto: () => void;
  onFile: () => void;
};

/** Asks where a document comes from. */
export function BottomAttachModal({ onPhoto, onFile, ...sheet }: Props) {
  const ways = [
    ['camera', getText('dia.attach.photo'), onPhoto],
    ['attach', getText('dia.attach.file'), onFile],
  ] as const;
  return (
    <BottomModal showGreyHeader title={getText('dia.attach.title')} {...sheet}>
      <View style={styles.ways}>
        {ways.map(([didi, text, onPress]) => (
          <View key={didi} style={styles.way}>
            <CircleButton
              didi={didi}
              size={64}
              color={Colors.inputBackgroundGray}
              accessibilityLabel={text}
              onPress={onPress}
              style={styles.circle}
              testID={`BottomAttachModal.option.${didi}`}
            />
            <BodyText align="center" text={text} aria-hidden />
          </View>
        ))}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', justifyContent: 'space-evenly', padding: 16, paddingBottom: 32 },
  way: { alignItems: 'center', gap: 8 },
  circle: { margin: 0, elevation: 0, shadowOpacity: 0 },
});
