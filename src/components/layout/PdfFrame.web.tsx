import { type CSSProperties, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { saveFile } from '@/platform/saveFile';

/** iPhones and iPads, which pass for Macs but have a touch screen, show only the first page of a PDF in a frame. */
const showsOnePage = /iPhone|iPad|Mac/.test(navigator.userAgent) && navigator.maxTouchPoints > 0;

/** Shows a PDF in the browser's own viewer. If it can't, offers to open the document elsewhere or to download it. */
export function PdfFrame({ file }: { file: File }) {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    // Sets the type explicitly: a browser would run the scripts of a document that turned out to be a web page.
    const made = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [file]);

  if (!address) return null;
  if (navigator.pdfViewerEnabled && !showsOnePage)
    return <iframe title={file.name} src={address} style={frame} />;
  return (
    <View style={styles.notice}>
      <BodyText align="center" text={getText('documentViewer.noPreview')} />
      <MyButton
        label={getText('documentViewer.openOutside')}
        onPressButton={() => void window.open(address, '_blank')}
      />
      <MyButton inverted label={getText('documentViewer.download')} onPressButton={() => saveFile(file)} />
    </View>
  );
}

const frame: CSSProperties = { flex: 1, width: '100%', border: 0 };

const styles = StyleSheet.create({ notice: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 } });
