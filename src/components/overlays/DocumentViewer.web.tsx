import { type CSSProperties, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { ModalBase } from '@/components/modals/ModalBase';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { documentViewer } from '@/platform/documentViewer';
import { saveFile } from '@/platform/saveFile';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Shown = { file: File; address: string };

/** Shows the documents that a phone would hand to its own viewer. */
export function DocumentViewer() {
  const [shown, setShown] = useState<Shown>();
  const [visible, setVisible] = useState(false);

  useImperativeHandle(documentViewer, () => ({
    show(file) {
      // Named as what it must be: a browser would run a document that turned out to be a page.
      const address = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
      setShown({ file, address });
      setVisible(true);
    },
    close: () => setVisible(false),
  }));

  function forget() {
    if (shown) URL.revokeObjectURL(shown.address);
    setShown(undefined);
  }

  if (!shown) return null;
  const { file, address } = shown;
  return (
    <ModalBase visible={visible} onClose={() => setVisible(false)} onGone={forget} label={file.name}>
      <View style={styles.page} testID="DocumentViewer">
        <View style={styles.bar}>
          <Touchable
            accessibilityLabel={getText('close')}
            onPress={() => setVisible(false)}
            style={styles.button}
          >
            <Zivu name="close" size={24} color={Colors.white} />
          </Touchable>
          <TextView lines={1} semiBold color={Colors.white} text={file.name} style={styles.name} />
          <Touchable
            accessibilityLabel={getText('documentViewer.download')}
            onPress={() => saveFile(file)}
            style={styles.button}
          >
            <Zivu name="file-download" size={24} color={Colors.white} />
          </Touchable>
        </View>
        {navigator.pdfViewerEnabled ? (
          <iframe title={file.name} src={address} style={frame} />
        ) : (
          <View style={styles.notice}>
            <TextView
              align="center"
              size={FontSizes.fontSubTitle}
              text={getText('documentViewer.noPreview')}
            />
            <MyButton
              label={getText('documentViewer.openOutside')}
              onPressButton={() => void window.open(address, '_blank')}
            />
            <MyButton
              inverted
              label={getText('documentViewer.download')}
              onPressButton={() => saveFile(file)}
            />
          </View>
        )}
      </View>
    </ModalBase>
  );
}

const frame: CSSProperties = { flex: 1, width: '100%', border: 0 };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.dodgerBlue },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
  notice: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
});
