import { StyleSheet, View } from 'react-native';

import { LinkText, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { DescriptionTag } from '../history/DescriptionTag';

type Props = { description: string; onEdit: () => void };

/** The customer's own description of a contact, or a link to add one. */
export const ContactDescription = ({ description, onEdit }: Props) =>
  description ? (
    <Touchable
      accessibilityLabel={getText('contact.spoken.editDescription', { description })}
      onPress={onEdit}
      style={styles.row}
      testID="ContactDescription"
    >
      <View>
        <DescriptionTag text={description} />
      </View>
      <Zivu name="edit" size={18} stroke={Colors.dodgerBlue} />
    </Touchable>
  ) : (
    <LinkText
      text={getText('contact.addDescription')}
      onPress={onEdit}
      style={styles.link}
      testID="ContactDescription"
    />
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  link: { paddingVertical: 12 },
});
