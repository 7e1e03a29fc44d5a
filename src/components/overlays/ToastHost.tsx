import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Glide } from '@/components/modals/Glide';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { type ToastPlace, toastHost } from '@/platform/toastHost';
import { Colors } from '@/theme/Colors';

import { AboveAll } from './AboveAll';

type Notice = { text: string; long: boolean; place: ToastPlace; id: number };

/** How long a short notice stays, the same as Android's own; `LONG_MS` is for a long one. */
const SHORT_MS = 2000;
const LONG_MS = 3500;
/** How long people take to read a letter. */
const LETTER_MS = 70;

/** The app's short notices, one at a time: a new one replaces the last. Presses go through to the page. */
export function ToastHost() {
  const [notice, setNotice] = useState<Notice>();
  const { top, bottom } = useSafeAreaInsets();

  useImperativeHandle(toastHost, () => {
    const show = (text: string, long = false, place: ToastPlace = 64) =>
      setNotice((last) => ({ text, long, place, id: (last?.id ?? 0) + 1 }));
    const showCopied = (isCopied: boolean) =>
      show(getText(isCopied ? 'copyAccountData.copied' : 'copyAccountData.notCopied'));
    return { show, showCopied };
  }, []);

  useEffect(() => {
    if (!notice) return;
    const shortest = notice.long ? LONG_MS : SHORT_MS;
    const timer = setTimeout(() => setNotice(undefined), Math.max(shortest, LETTER_MS * notice.text.length));
    return () => clearTimeout(timer);
  }, [notice]);

  if (!notice) return null;
  const { place } = notice;
  return (
    <AboveAll key={notice.id}>
      <View
        pointerEvents="none"
        style={
          place === 'top'
            ? [styles.top, { paddingTop: top + 8 }]
            : [styles.foot, { paddingBottom: bottom + place }]
        }
      >
        <Glide way="card">
          <View style={styles.notice}>
            <BodyText
              role="alert"
              accessibilityLiveRegion="assertive"
              align="center"
              color={Colors.white}
              text={notice.text}
            />
          </View>
        </Glide>
      </View>
    </AboveAll>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for a header's back arrow and its cross. */
  top: { alignItems: 'center', paddingHorizontal: 60 },
  foot: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 24 },
  notice: {
    maxWidth: 480,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 24,
    backgroundColor: Colors.mineShaft,
  },
});
