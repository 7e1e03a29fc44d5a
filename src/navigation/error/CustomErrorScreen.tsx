import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components/buttons/MyButton';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { CircleDidiButton } from '../done/CircleDidiButton';
import { CustomDoneCloseRow } from '../done/CustomDoneCloseRow';
import { goHome } from '../goHome';
import { resetTo } from '../resetTo';
import { type CustomErrorScreenParams, GoBack } from './CustomErrorScreen.types';

type CustomErrorScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: CustomErrorScreenParams | undefined };
};

/** The red page on which a flow ends when the operation can't go on. */
export function CustomErrorScreen({ navigation, route: { params = {} } }: CustomErrorScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const {
    title = getText('alertError.title'),
    subtitle = getText('alertError.subtitle'),
    confirmButton = getText('customErrorScreen.confirm'),
    redirectScreen,
  } = params;

  function redirect() {
    if (redirectScreen === GoBack) navigation.goBack();
    else if (typeof redirectScreen === 'function') redirectScreen();
    else if (redirectScreen) resetTo(navigation, [{ name: redirectScreen }]);
  }

  return (
    <ContainerParent
      testID="CustomErrorScreen"
      withPaddingTop
      withPaddingBottom={false}
      backgroundColor={Colors.redBackgroudError}
    >
      <View style={styles.head}>
        <CustomDoneCloseRow testID="CustomErrorScreen.close" onCloseScreen={goHome} />
      </View>
      <ScrollView contentContainerStyle={styles.message}>
        <CircleDidiButton
          uri="close"
          tintColor={Colors.redBackgroudError}
          backgroundColor={Colors.white}
          size={112}
          containerStyle={styles.cross}
        />
        <PageTitle semiBold color={Colors.white} text={title} result={subtitle} />
        <TextView medium align="center" size={FontSizes.fontBigMedium} color={Colors.white} text={subtitle} />
        <MyButton
          inverted
          label={confirmButton}
          testID="CustomErrorScreen.confirmButton"
          onPressButton={redirect}
        />
      </ScrollView>
      <View style={[styles.help, { paddingBottom: 24 + bottom }]}>
        <TextView semiBold align="center" text={getText('customErrorScreen.help')} />
        <ChatMessenger />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16 },
  message: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 16 },
  cross: { alignSelf: 'center', marginBottom: 8 },
  help: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});
