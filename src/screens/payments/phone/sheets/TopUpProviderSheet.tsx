import { ScrollView, StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModal, Heading, Loader, RetryLink, Touchable } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { frame } from '@/theme/frame';

import { useProviders } from '../useProviders';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  selectedCompany?: string;
  onPressCompany: (provider: string) => void;
};

/** A sheet that asks for the company of a phone. */
export function TopUpProviderSheet({ title, selectedCompany, onPressCompany, ...sheet }: Props) {
  const providers = useStore(({ app }) => app.phoneProviders);
  return (
    <BottomModal showGreyHeader {...sheet}>
      <Heading align="center" accessibilityRole="header" text={title} style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {providers?.map(({ providerType, logoUrl }) => {
          const isSelected = providerType === selectedCompany;
          return (
            <Touchable
              key={providerType}
              {...switchedOn(isSelected)}
              onPress={() => onPressCompany(providerType)}
              style={[styles.tile, isSelected && styles.selected]}
            >
              <AppPicture name={logoUrl as PictureName} size={32} />
              <BodyText text={providerType} />
            </Touchable>
          );
        })}
        {providers ? null : <MissingProviders />}
      </ScrollView>
    </BottomModal>
  );
}

/** Loads the companies while the sheet is open, if the page couldn't. */
function MissingProviders() {
  const { loading, askAgain } = useProviders();
  return (
    <View style={styles.missing}>{loading ? <Loader visible /> : <RetryLink onPress={askAgain} />}</View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 8 },
  tiles: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 16, paddingTop: 24, paddingBottom: 32 },
  tile: { ...frame, minWidth: 80, alignItems: 'center', gap: 8, paddingHorizontal: 4, paddingVertical: 12 },
  /** As tall as a tile, so that the sheet keeps its height when the companies come. */
  missing: { flexGrow: 1, minHeight: 86 },
  selected: { borderColor: Colors.turquoiseGreen },
});
