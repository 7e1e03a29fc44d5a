import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { QuestionOption } from '@/services/DocInAppService.types';

import { FieldRow } from './FieldRow';

/** The number of options that are shown at first. The bank lists the usual ones first. */
const SHOWN_AT_FIRST = 3;

type Props = { options: readonly QuestionOption[]; onPressOption: (option: QuestionOption) => void };

/** The possible answers to a question. Whenever the sheet opens, only the first ones are shown again. */
export function OptionsList({ options, onPressOption }: Props) {
  const [showsAll, showAll] = useState(options.length <= SHOWN_AT_FIRST);
  return (
    <View style={styles.list}>
      {options.slice(0, showsAll ? undefined : SHOWN_AT_FIRST).map((option, place) => (
        <FieldRow
          key={option.id}
          chevron
          title={option.label}
          onPress={() => onPressOption(option)}
          testID={`BottomOptionsModal.option.${place}`}
        />
      ))}
      {showsAll ? null : (
        <MyButton inverted label={getText('dia.otherOptions')} onPressButton={() => showAll(true)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, padding: 16, paddingBottom: 24 } });
