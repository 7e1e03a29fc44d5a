import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { BaseScreen } from './BaseScreen';

/** Asks whether the customer really wants to leave an unfinished flow. */
export class ExitScreen extends BaseScreen {
  override render() {
    const { navigation } = this.props;
    return (
      <ContainerParent testID="ExitScreen">
        <View style={styles.question}>
          <TextView bold align="center" size={FontSizes.fontSubTitle} text={getText('exitOption.title')} />
        </View>
        <View style={styles.answers}>
          <MyButton label={getText('exitOption.continue')} onPressButton={() => navigation.goBack()} />
          <BodyText
            align="center"
            color={Colors.dodgerBlue}
            text={getText('exit')}
            onPress={() => navigation.dispatch(StackActions.popToTop())}
          />
        </View>
      </ContainerParent>
    );
  }
}

const styles = StyleSheet.create({
  question: { flex: 1, justifyContent: 'center', padding: 16 },
  answers: { flex: 1, gap: 30, padding: 16 },
});
