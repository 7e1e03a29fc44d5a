import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import type { DoneScreenParams } from './DoneScreen.types';
import { leaveDone } from './leaveDone';
import { Themes } from './Themes';

const defaults = (): DoneScreenParams => ({
  title: getText('doneScreen.title'),
  image: 'ic_checked',
  subtitle: getText('doneScreen.subtitle'),
  theme: Themes.BLUE,
  buttonText: getText('ok'),
  redirectScreen: 'HomeStack',
  actionButtonTitle: getText('showTicket'),
});

type DoneScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: DoneScreenParams | undefined };
};

/** The older success page. Newer flows end on `NewDoneScreen`. */
export function DoneScreen({ navigation, route }: DoneScreenProps) {
  const params = { ...defaults(), ...route.params };
  const { theme = Themes.BLUE, legend, onPressAction, buttonText } = params;

  return (
    <ContainerParent
      testID="DoneScreen"
      backgroundColor={theme.backgroundColor}
      loading={params.loading ?? false}
    >
      <ScrollView contentContainerStyle={styles.message}>
        {params.children ?? (
          <>
            <PageTitle semiBold color={theme.title} text={params.title} result={params.subtitle} />
            {params.image ? (
              <AppPicture
                name={params.image}
                size={96}
                tintColor={theme.whitePicture ? Colors.white : undefined}
              />
            ) : null}
            <TextView
              align="center"
              size={FontSizes.fontBigMedium}
              color={theme.subtitle}
              text={params.subtitle}
            />
            {typeof legend === 'string' ? (
              <TextView align="center" size={FontSizes.fontMin} color={Colors.white} text={legend} />
            ) : (
              legend
            )}
          </>
        )}
      </ScrollView>
      <View style={styles.actions}>
        {onPressAction && onPressAction !== noop ? (
          <Title
            align="center"
            color={Colors.white}
            text={params.actionButtonTitle}
            onPress={() => onPressAction(navigation)}
          />
        ) : null}
        {buttonText ? (
          <MyButton
            fullWidth
            label={buttonText}
            backgroundColor={theme.button}
            fontColor={theme.buttonText}
            testID="DoneScreen.buttonContinue"
            onPressButton={() => leaveDone(navigation, params)}
          />
        ) : null}
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  actions: { gap: 16, padding: 16 },
});
