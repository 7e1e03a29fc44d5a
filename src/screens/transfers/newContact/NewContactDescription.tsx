import { StyleSheet } from 'react-native';

import { ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import { Colors } from '@/theme/Colors';

import { ContactDescriptionModal } from '../contacts/ContactDescriptionModal';

type Props = {
  /** The confirmation screen, whose state holds the description as `descriptionName`. */
  screen: ConfirmScreenHandle;
  name: string;
};

/** A row that lets customers describe a contact before it is saved. */
export function NewContactDescription({ screen, name }: Props) {
  const { descriptionName, editDescription } = screen.state;
  const description = String(descriptionName ?? '');
  return (
    <>
      <ListItem2
        chevron
        title={getText('contact.description')}
        subtitle={description || getText('inputDescription')}
        onPress={() => screen.setState({ editDescription: true })}
        style={styles.row}
        testID="NewContactDescription"
      />
      <ContactDescriptionModal
        visible={editDescription === true}
        onClose={() => screen.setState({ editDescription: false })}
        name={name}
        previousValue={description}
        updateDescription={(text) => screen.setState({ descriptionName: text })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
