import { StyleSheet } from 'react-native';

import { LinkText } from '@/components/texts/LinkText';
import { getText } from '@/i18n/getText';
import { paste } from '@/platform/clipboard';
import Toast from '@/utils/Toast';

/** A link that pastes from the clipboard. An empty clipboard changes nothing. */
export function PasteLink({ onPaste }: { onPaste: (copied: string) => void }) {
  async function pasteText() {
    const copied = (await paste())?.trim();
    if (copied) onPaste(copied);
    else Toast.show(getText(copied === undefined ? 'transfers.cannotPaste' : 'transfers.nothingCopied'));
  }
  return (
    <LinkText
      align="center"
      text={getText('transfers.pasteTextCopy')}
      onPress={() => void pasteText()}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
});
