import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components/buttons/MyButton';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The page shown when a screen's code or texts couldn't be loaded, for example without network. Offers a retry. */
export function LoadAgain({ onPress }: { onPress: () => void }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: 16 + bottom }]} testID="LoadAgain">
      <View style={styles.message}>
        <Heading align="center" text={getText('networkErrorModal.title')} />
        <BodyText align="center" text={getText('networkErrorModal.subtitle')} />
      </View>
      {navigation.canGoBack() ? (
        <MyButton inverted label={getText('back')} onPressButton={navigation.goBack} />
      ) : null}
      <MyButton label={getText('retry')} onPressButton={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.white },
  message: { flex: 1, justifyContent: 'center', gap: 8 },
});
