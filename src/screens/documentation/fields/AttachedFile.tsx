import { Image, StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine, Title, Touchable } from '@/components';
import { EnumFile } from '@/constants/EnumDocumentation';
import { getText } from '@/i18n/getText';
import type { SubmissionEntry } from '@/services/DocInAppService.types';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

type Props = {
  entry: SubmissionEntry;
  /** Called when the customer removes the file. If absent, the row has no button for that. */
  onDelete?: () => void;
};

/** A row with an attached file: a preview, the kind of document and the file's name. */
export const AttachedFile = ({ entry: { label, file }, onDelete }: Props) => (
  <View style={[styles.row, onDelete && styles.frame]} testID="AttachOptionAnswer">
    {file?.type === EnumFile.pdf ? (
      <View style={styles.picture}>
        <AppPicture name="attach" testID="AttachAnswer.didi.attach" />
      </View>
    ) : (
      <Image
        source={{ uri: `data:${file?.type};base64,${file?.base64}` }}
        style={styles.picture}
        testID="AttachAnswer.didi.base64"
      />
    )}
    <View style={styles.words}>
      <SecondLine lines={1} text={label} />
      <Title lines={1} text={file?.name} />
    </View>
    {onDelete ? (
      <Touchable
        accessibilityLabel={getText('dia.attach.remove', { name: file?.name })}
        hitSlop={14}
        onPress={onDelete}
        testID="AttachAnswer.close"
      >
        <AppPicture name="close" size={16} />
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  frame: { ...frame, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  words: { flex: 1 },
});
