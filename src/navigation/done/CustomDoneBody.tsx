import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { CircleDidiButton } from './CircleDidiButton';
import type { CustomDoneScreenParams } from './CustomDoneScreen.types';

type CustomDoneBodyProps = { params: CustomDoneScreenParams; onCloseScreen: () => void };

export function CustomDoneBody({ params, onCloseScreen }: CustomDoneBodyProps) {
  const { title, subtitle, buttonText, actionButtonTitle, onPressAction } = params;
  return (
    <>
      <ScrollView contentContainerStyle={styles.message}>
        <CircleDidiButton
          uri="check2"
          tintColor={Colors.newGreen}
          backgroundColor={Colors.white}
          size={112}
          containerStyle={styles.tick}
        />
        <TextView
          semiBold
          align="center"
          size={FontSizes.fontTitle}
          color={Colors.white}
          text={title || getText('doneScreen.subtitle')}
        />
        <TextView medium align="center" size={FontSizes.fontBigMedium} color={Colors.white} text={subtitle} />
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
  tick: { alignSelf: 'center', marginBottom: 8 },
});
