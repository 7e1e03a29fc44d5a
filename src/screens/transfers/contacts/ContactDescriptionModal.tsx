import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { BottomModal, Heading, InitialCharactersCircle, MyButton, TextInput } from '@/components';
import { CloseCross } from '@/components/modals/CloseCross';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The contact's name. */
  name: string;
  previousValue?: string | undefined;
  /** Called with the new description, which is empty to delete the old one. */
  updateDescription: (description: string) => void;
};

/** A modal in which customers describe a contact in a few words. */
export function ContactDescriptionModal({
  visible,
  onClose,
  name,
  previousValue = '',
  updateDescription,
}: Props) {
  const [text, setText] = useState(previousValue);
  const [error, setError] = useState('');

  function change(newText: string) {
    setText(newText);
    setError('');
  }
  /** Closes the modal. The next opening shows `description`, without the last error. */
  function end(description: string) {
    Keyboard.dismiss();
    change(description);
    onClose();
  }
  function finish(description: string) {
    end(description);
    updateDescription(description);
  }
  function save() {
    const description = text.trim();
    if (description) finish(description);
    else setError(getText('transfers.mustBeInputDescription'));
  }

  return (
    <BottomModal visible={visible} onClose={() => end(text)} testID="ContactDescriptionModal">
      <View style={styles.content}>
        <View style={styles.cross}>
          <CloseCross onPress={() => end(previousValue)} />
        </View>
        <InitialCharactersCircle name={name} size={FontSizes.twenty} style={styles.person} />
        <Heading align="center" text={name} />
        <TextInput
          autoFocus
          maxLength={15}
          inputMode="email"
          textAlign="center"
          placeholder={getText('transfers.addContactDescription')}
          placeholderTextColor={Colors.warmGray}
          fontSize={FontSizes.fontBigMin}
          value={text}
          onChange={change}
          onSubmitEditing={save}
          errorMessage={error}
          customErrorMessageStyle={styles.error}
          testID="ContactDescriptionModal.input"
        />
        <View style={styles.buttons}>
          {previousValue ? (
            <MyButton
              label={getText('contact.deleteDescription')}
              backgroundColor={Colors.inputBackgroundGray}
              fontColor={Colors.dodgerBlue}
              onPressButton={() => finish('')}
              testID="TransferFooter.doneButton"
            />
          ) : null}
          <MyButton
            label={getText('editFavouriteContacts.save')}
            onPressButton={save}
            testID="TransferFooter.doneButton"
          />
        </View>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, padding: 16, paddingBottom: 24 },
  cross: { alignSelf: 'flex-end' },
  person: { width: 56, height: 56, borderRadius: 28 },
  error: { textAlign: 'center', color: Colors.banelcoRed },
  buttons: { alignSelf: 'stretch' },
});
