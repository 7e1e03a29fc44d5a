import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { SearchBox } from '@/components';
import { Pressable } from '@/components/buttons/Pressable';
import { openKeyboard } from '@/components/inputs/openKeyboard';
import { useSearchText } from '@/components/modals/useSearchText';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { Colors } from '@/theme/Colors';

import { findByName } from './findByName';

type Props = {
  contacts: readonly TransferContact[];
  /** Called at every letter with the contacts that match. */
  filterContacts: (found: readonly TransferContact[]) => void;
  backgroundColor?: string;
};

/** A search field that finds contacts by the beginning of any word in their names. */
export function SearchContact({ contacts, filterContacts, backgroundColor = Colors.veryLightGrey }: Props) {
  const field = useRef<TextInputInstance>(null);
  const [text, setText] = useSearchText(contacts);

  function search(typed: string) {
    setText(typed);
    filterContacts(findByName(contacts, typed));
  }
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={({ target }) => {
        if (target !== field.current) openKeyboard(field.current); // in browsers, clicks on the field come here, too
      }}
      style={[styles.box, { backgroundColor }]}
    >
      <SearchBox
        ref={field}
        autoCorrect={false}
        placeholder={getText('search')}
        placeholderTextColor={Colors.warmGray}
        value={text}
        onChangeText={search}
        testID="SearchContact"
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 8 } });
