import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox, SecondLine, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

import type { ConditionText } from './conditionTexts';
import { SpecialConditionInfoModal } from './SpecialConditionInfoModal';

type Props = {
  text: string;
  isChecked: boolean;
  onPress: () => void;
  /** The explanation, which opens by a question mark. Default: none. */
  explained?: Omit<ConditionText, 'text'>;
};

/** A row to tick one of the legal conditions. */
export function SpecialConditionItem({ text, isChecked, onPress, explained }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row}>
      <CheckBox
        size={20}
        accessibilityLabel={text.replaceAll('\n', ' ')}
        isChecked={isChecked}
        onClick={onPress}
      />
      <View style={styles.words}>
        <BodyText medium text={text} />
        {explained ? (
          <Touchable onPress={() => setOpen(true)} style={styles.explained}>
            <SecondLine text={explained.subtext} style={styles.subtext} />
            <Zivu name="help-circle" size={15} color={Colors.dodgerBlue} />
          </Touchable>
        ) : null}
      </View>
      {explained ? (
        <SpecialConditionInfoModal
          visible={isOpen}
          onClose={() => setOpen(false)}
          title={explained.title}
          text={explained.info}
          link={explained.link}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  words: { flex: 1 },
  explained: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  subtext: { flexShrink: 1 },
});
