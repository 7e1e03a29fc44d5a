import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { ModalBase } from '@/components/modals/ModalBase';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

type Alert = {
  title: string | undefined;
  description: string | undefined;
  onClose: () => void;
  onPress: () => void;
  singleButton: boolean;
  actionText: string;
};

/** Some callers pass a callback where a text belongs: it isn't shown. */
const asText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** The app-wide alert. Code anywhere shows it through `Message`. */
export function RootModal() {
  const [visible, setVisible] = useState(false);
  // Stays drawn while the card fades away.
  const [alert, setAlert] = useState<Alert>();
  const stacked = useLargeLetters();

  const hide = () => setVisible(false);
  useImperativeHandle(Message, () => ({
    show(
      title,
      description,
      onClose = noop,
      onPress = noop,
      singleButton = false,
      actionText = getText('ok'),
    ) {
      setAlert({
        title: asText(title),
        description: asText(description),
        onClose,
        onPress,
        singleButton,
        actionText,
      });
      setVisible(true);
    },
    reset: hide,
    close: hide,
  }));

  if (!alert) return null;
  const { title, description, onClose, onPress, singleButton, actionText } = alert;

  // What is fading away answers no more presses.
  const finish = (callback: () => void) => () => {
    if (!visible) return;
    callback();
    hide();
  };
  const dismiss = finish(onClose);

  return (
    <ModalBase visible={visible} onClose={dismiss}>
      <View role="alertdialog" aria-label={title} style={[GlobalStyles.card, styles.card]}>
        {title ? (
          <TextView
            semiBold
            align="center"
            text={title}
            size={FontSizes.fontBigMedium}
            color={Colors.mineShaft}
          />
        ) : null}
        {description ? (
          <TextView
            align="center"
            text={description}
            size={FontSizes.fontSubTitle}
            style={styles.description}
          />
        ) : null}
        {onPress === noop ? (
          <MyButton
            fullWidth={false}
            label={actionText}
            fontSize={FontSizes.fontBigMedium}
            onPressButton={dismiss}
            styles={styles.only}
          />
        ) : (
          <View style={[styles.buttons, stacked && styles.stacked]}>
            {singleButton ? null : (
              <Touchable onPress={dismiss} style={[styles.cancel, !stacked && styles.half]}>
                <TextView
                  medium
                  align="center"
                  text={getText('cancel')}
                  size={FontSizes.fontBigMedium}
                  color={Colors.dodgerBlue}
                />
              </Touchable>
            )}
            <MyButton
              label={actionText}
              fontSize={FontSizes.fontBigMedium}
              onPressButton={finish(onPress)}
              styles={[styles.confirm, !stacked && styles.half]}
              testID="RootModal.confirmButton"
            />
          </View>
        )}
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  description: { marginTop: 8 },
  only: { marginTop: 24 },
  buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 24, gap: 8 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  half: { flex: 1 },
  cancel: { minHeight: 44, justifyContent: 'center' },
  confirm: { marginTop: 0, minWidth: 0 },
});
