import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModal, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  onClose: () => void;
  onPhoto: () => void;
  onFile: () => void;
};

/** Asks whether to photograph a document or to choose a file. */
export function BottomAttachModal({ onPhoto, onFile, ...sheet }: Props) {
  const ways = [
    ['camera', getText('dia.attach.photo'), onPhoto],
    ['attach', getText('dia.attach.file'), onFile],
  ] as const;
  return (
    <BottomModal showGreyHeader title={getText('dia.attach.title')} {...sheet}>
      <View style={styles.ways}>
        {ways.map(([didi, text, onPress]) => (
          <Touchable
            key={didi}
            onPress={onPress}
            style={styles.way}
            testID={`BottomAttachModal.option.${didi}`}
          >
            <View style={styles.circle}>
              <AppPicture name={didi} size={32} />
            </View>
            <BodyText align="center" text={text} />
          </Touchable>
        ))}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 12, padding: 16, paddingBottom: 32 },
  way: { flexShrink: 1, alignItems: 'center', gap: 8 },
  circle: { padding: 16, borderRadius: 32, backgroundColor: Colors.inputBackgroundGray },
});
