import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppPicture, BottomSheet, InitialCharactersCircle } from '@/components';
import { getText } from '@/i18n/getText';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import { Colors } from '@/theme/Colors';

import { ExtractionCard } from './ExtractionCard';

type Props = {
  /** `undefined` when they could not be loaded. */
  contacts: readonly ExtractionContact[] | undefined;
  onExtract: () => void;
  onPressContact: (contact: ExtractionContact) => void;
  onRetry: () => void;
};

/** A sheet below the map with the contacts for whom cash can be ordered. */
export function ExtractionPanel({ contacts, onExtract, onPressContact, onRetry }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet greyHeader autoClose={false}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.cards, { paddingBottom: 16 + bottom }]}
      >
        <ExtractionCard
          text={getText('WOC.extract')}
          picture={<AppPicture name="plus_2" size={24} tintColor={Colors.dodgerBlue} />}
          onPress={onExtract}
        />
        {contacts?.map((contact) => (
          <ExtractionCard
            key={contact.documentNumber}
            name={`${contact.name} ${contact.lastName}`}
            text={contact.name.split(' ')[0]}
            picture={
              <InitialCharactersCircle name={`${contact.name.charAt(0)} ${contact.lastName.charAt(0)}`} />
            }
            onPress={() => onPressContact(contact)}
          />
        ))}
        {contacts ? null : (
          <ExtractionCard
            text={getText('retry')}
            picture={<AppPicture name="contactanos" size={24} tintColor={Colors.dodgerBlue} />}
            onPress={onRetry}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8, paddingTop: 4, paddingHorizontal: 16 } });
