import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import type { DolarMepNavigation } from './DolarMepStackParams';

type Props = {
  didi: 'help-circle-outline' | 'information-outline';
  /** Closes the sheet that contains the card. */
  onLeave: () => void;
};

/** A card that leads to the explanation of the settlement terms. */
export function TermHelpCard({ didi, onLeave }: Props) {
  const navigation = useNavigation<DolarMepNavigation>();
  const automaticAccreditation = useStore(({ app }) => app.dollarMEPAutomaticAccreditation === true);
  function open() {
    onLeave();
    navigation.navigate('DolarMepFaqsScreen', { automaticAccreditation });
  }
  return (
    <Touchable onPress={open} style={styles.card} testID="TermHelpCard">
      <View style={styles.words}>
        <Title text={getText('dolarMep.dontKnow')} />
        <SecondLine text={getText('dolarMep.knowMore')} />
      </View>
      <Zivu name={didi} size={24} color={Colors.mineShaft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, padding: 12 },
  words: { flex: 1 },
});
