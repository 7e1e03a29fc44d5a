import { StyleSheet } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { paste } from '@/platform/clipboard';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Hands over what was copied elsewhere. An empty clipboard takes nothing away. */
export function PasteLink({ onPaste }: { onPaste: (copied: string) => void }) {
  async function pasteText() {
    const copied = (await paste()).trim();
    if (copied) onPaste(copied);
  }
  return (
    <TextView
      medium
      align="center"
      size={FontSizes.fontSubTitle}
      color={Colors.dodgerBlue}
      text={getText('transfers.pasteTextCopy')}
      onPress={() => void pasteText()}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
});
