import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The last entry of the carousel, which leads to the screen that links the bank's other cards. */
export function LinkCardFace() {
  const { navigate } = useNavigation();
  return (
    <View style={styles.centre}>
      <Title align="center" text={getText('modo.cantFindYourCard')} />
      <BodyText align="center" text={getText('modo.linkYourDebitOrCredit')} />
      <LinkText
        align="center"
        color={Colors.brandBlue}
        text={getText('modo.manageCards')}
        onPress={() => navigate('ModoStack', { screen: 'ManageCardsScreen' })}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  link: { padding: 12 },
});
