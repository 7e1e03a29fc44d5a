import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { BaseScreen } from './BaseScreen';

/** The older error page; `screen` in its parameters says where "Continuar" leads. */
export class ErrorScreen extends BaseScreen {
  private readonly next =
    (this.props.route?.params as { screen?: string } | undefined)?.screen ?? 'HomeStack';

  override render() {
    return (
      <ContainerParent testID="ErrorScreen" backgroundColor={Colors.white}>
        <View style={styles.message}>
          <AppPicture name="ic_error" size={96} />
          <PageTitle
            color={Colors.banelcoRed}
            text={getText('error.title')}
            result={getText('error.subtitle')}
          />
          <TextView medium align="center" size={FontSizes.fontSubTitle} text={getText('error.subtitle')} />
        </View>
        <View style={styles.action}>
          <MyButton
            label={getText('continue')}
            onPressButton={() => this.props.navigation.navigate(this.next)}
          />
        </View>
      </ContainerParent>
    );
  }
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  action: { padding: 16 },
});
