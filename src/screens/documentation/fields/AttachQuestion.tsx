import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components';
import { getText } from '@/i18n/getText';
import type { FormQuestion, SubmissionEntry } from '@/services/DocInAppService.types';

import { AttachedFile } from './AttachedFile';
import { FieldRow } from './FieldRow';

type Props = {
  question: FormQuestion;
  files: readonly SubmissionEntry[];
  onOpen: () => void;
  onDelete: (file: number) => void;
};

/** A question that is answered with files, with a button for another one until the maximum is reached. */
export function AttachQuestion({ question: { title, maxAttach = 1 }, files, onOpen, onDelete }: Props) {
  if (files.length === 0) {
    return (
      <FieldRow
        title={title}
        left={<AppPicture name="attach" />}
        onPress={onOpen}
        testID="AttachOptionQuestion"
      />
    );
  }
  return (
    <View style={styles.files} accessibilityLabel={title}>
      {files.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same file may be there twice
        <AttachedFile key={place} entry={entry} onDelete={() => onDelete(place)} />
      ))}
      {files.length < maxAttach ? (
        <FieldRow
          title={getText('dia.attach.another')}
          left={<AppPicture name="plus_2" />}
          onPress={onOpen}
          testID="AddNewAttach"
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ files: { gap: 8 } });
