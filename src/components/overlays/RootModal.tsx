import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Touchable } from '@/components/buttons/Touchable';
import { ModalBase } from '@/components/modals/ModalBase';
import { ModalCard } from '@/components/modals/ModalCard';
import { Heading } from '@/components/texts/Heading';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

type Alert = {
  title: string;
  description: string;
  onClose: () => void;
  onPress: () => void;
  singleButton: boolean;
  actionText: string;
};

/** Returns "" for anything but a text, because some callers pass a callback instead. */
const onlyText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The app-wide alert. Code anywhere shows it through `Message`. */
export function RootModal() {
  const [alert, setAlert] = useState<Alert>();
  const gone = useRef(noop);
  const hide = () => replace(noop, undefined);

  function replace(onGone: () => void, next: Alert | undefined) {
    gone.current();
    gone.current = onGone;
    setAlert(next);
  }

  useImperativeHandle(Message, () => ({
    show(
      title,
      description,
      onClose = noop,
      onPress = noop,
      singleButton = false,
      actionText = getText('ok'),
      onGone = noop,
    ) {
      const texts = { title: onlyText(title), description: onlyText(description) };
      replace(onGone, { ...texts, onClose, onPress, singleButton, actionText });
    },
    reset: hide,
    close: hide,
  }));

  function dismiss() {
    alert?.onClose();
    hide();
  }

  function confirm() {
    alert?.onPress();
    hide();
  }

  return (
    <ModalBase visible={alert !== undefined} onClose={dismiss} label={alert?.title}>
      {alert ? <AlertCard {...alert} dismiss={dismiss} confirm={confirm} /> : null}
    </ModalBase>
  );
}

function AlertCard({
  title,
  description,
  onPress,
  singleButton,
  actionText,
  dismiss,
  confirm,
}: Alert & { dismiss: () => void; confirm: () => void }) {
  const stacked = useLargeLetters();
  return (
    <ModalCard role="alert">
      {title ? <Heading align="center" text={title} style={styles.title} /> : null}
      {description ? <TextView align="center" text={description} size={FontSizes.fontSubTitle} /> : null}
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
              <TextView medium align="center" text={getText('cancel')} color={Colors.dodgerBlue} />
            </Touchable>
          )}
          <MyButton
            label={actionText}
            fontSize={FontSizes.fontBigMedium}
            onPressButton={confirm}
            styles={[styles.confirm, !stacked && styles.half]}
            testID="RootModal.confirmButton"
          />
        </View>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  only: { marginTop: 24 },
  buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 24, gap: 8 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  half: { flex: 1 },
  cancel: { minHeight: 44, justifyContent: 'center' },
  confirm: { marginTop: 0, minWidth: 0 },
});
