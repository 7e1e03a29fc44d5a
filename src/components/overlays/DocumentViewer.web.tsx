import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { PdfFrame } from '@/components/layout/PdfFrame.web';
import { ModalBase } from '@/components/modals/ModalBase';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { documentViewer } from '@/platform/documentViewer';
import { saveFile } from '@/platform/saveFile';
import { Colors } from '@/theme/Colors';

/** Shows the documents that a phone would hand to its own viewer. */
export function DocumentViewer() {
  const [shown, setShown] = useState<File>();
  const [visible, setVisible] = useState(false);

  useImperativeHandle(documentViewer, () => ({
    show(file) {
      setShown(file);
      setVisible(true);
    },
    close: () => setVisible(false),
  }));

  if (!shown) return null;
  return (
    <ModalBase
      visible={visible}
      onClose={() => setVisible(false)}
      onGone={() => setShown(undefined)}
      label={shown.name}
    >
      <View style={styles.page} testID="DocumentViewer">
        <View style={styles.bar}>
          <Touchable
            accessibilityLabel={getText('close')}
            onPress={() => setVisible(false)}
            style={styles.button}
          >
            <Zivu name="close" size={24} color={Colors.white} />
          </Touchable>
          <TextView lines={1} semiBold color={Colors.white} text={shown.name} style={styles.name} />
          <Touchable
            accessibilityLabel={getText('documentViewer.download')}
            onPress={() => saveFile(shown)}
            style={styles.button}
          >
            <Zivu name="file-download" size={24} color={Colors.white} />
          </Touchable>
        </View>
        <PdfFrame file={shown} />
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.dodgerBlue },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
});
