import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { CustomDoneScreenParams } from './CustomDoneScreen.types';

type CustomDoneBodyProps = { params: CustomDoneScreenParams; onCloseScreen: () => void };

export function CustomDoneBody({ params, onCloseScreen }: CustomDoneBodyProps) {
  const { title, subtitle, isPending, buttonText, actionButtonTitle, onPressAction } = params;
  return (
    <>
      <ScrollView contentContainerStyle={styles.message}>
        <View style={styles.circle}>
          {isPending ? (
            <Zivu name="clock" size={64} stroke={Colors.newGreen} />
          ) : (
            <AppPicture name="check2" size={45} tintColor={Colors.newGreen} />
          )}
        </View>
        <PageTitle
          semiBold
          size={FontSizes.fontBigMedium}
          color={Colors.white}
          text={title || getText('doneScreen.subtitle')}
          result={subtitle}
        />
        <TextView
          medium
          align="center"
          size={FontSizes.fontBigMedium2}
          color={Colors.white}
          text={subtitle}
        />
      </ScrollView>
      <View>
        {actionButtonTitle && onPressAction ? (
          <MyButton
            label={actionButtonTitle}
            backgroundColor={Colors.newGreen}
            borderColor={Colors.white}
            testID="CustomDoneScreen.action.ok"
            onPressButton={onPressAction}
          />
        ) : null}
        <MyButton
          inverted
          label={buttonText || getText('ok')}
          testID="CustomDoneScreen.ok"
          onPressButton={onCloseScreen}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  circle: {
    alignSelf: 'center',
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 56,
    backgroundColor: Colors.white,
  },
});
