import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { MyModal } from './MyModal';

export type HelpHandle = {
  /** Opens the card with a text, or replaces the text shown. Resolves when the card is closed. */
  show(text: string): Promise<void>;
};

/** A help text on a card. */
export function HelpModal({ ref }: { ref: Ref<HelpHandle> }) {
  const [text, setText] = useState<string>();
  const waiting = useRef<(() => void)[]>([]);

  function close() {
    setText(undefined);
    for (const resolve of waiting.current.splice(0)) resolve();
  }
  useEffect(() => {
    const { current } = waiting;
    return () => {
      for (const resolve of current) resolve();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    show(newText) {
      setText(newText);
      return new Promise((resolve) => waiting.current.push(resolve));
    },
  }));

  return (
    <MyModal
      scrollable={false}
      visible={text !== undefined}
      handleCancel={close}
      closeLabel={getText('close')}
    >
      <View style={styles.sign}>
        <Zivu name="question" size={64} color={Colors.dodgerBlue} />
      </View>
      <ScrollView style={styles.text}>
        <BodyText text={text} />
      </ScrollView>
    </MyModal>
  );
}

const styles = StyleSheet.create({
  sign: { alignItems: 'center', marginBottom: 12 },
  text: { flexGrow: 0, flexShrink: 1 },
});
