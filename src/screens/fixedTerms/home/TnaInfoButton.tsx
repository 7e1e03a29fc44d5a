import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { BodyText, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { well } from './well';

type Navigation = FixedTermsScreenProps<'FixedTermsPendingsScreen'>['navigation'];

export function TnaInfoButton() {
  const navigation = useNavigation<Navigation>();
  return (
    <Touchable onPress={() => navigation.navigate('FixedTermsMoreInfoScreen')} style={styles.row}>
      <BodyText color={Colors.white} text={getText('fixedTerms.whatIsTna')} style={styles.text} />
      <Zivu name="help" size={24} color={Colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: well,
  },
  text: { flex: 1 },
});
