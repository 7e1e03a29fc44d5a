import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, LinkText } from '@/components';
import { getText } from '@/i18n/getText';

import { NewContactAccountModal } from '../newContact/NewContactAccountModal';

/** Shown instead of the favourites while there are no contacts, with a link to add the first. */
export function NoContacts() {
  const [isAdding, setAdding] = useState(false);
  return (
    <ContainerParent testID="TransfersHomeScreen">
      <BorderRadiusCard>
        <View style={styles.content}>
          <BodyText align="center" text={getText('editFavouriteContacts.noContactsMessage')} />
          <LinkText
            semiBold
            text={getText('editFavouriteContacts.newContact')}
            onPress={() => setAdding(true)}
            style={styles.link}
          />
        </View>
        <NewContactAccountModal visible={isAdding} onClose={() => setAdding(false)} />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 32 },
  link: { paddingVertical: 12 },
});
