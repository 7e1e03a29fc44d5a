import { use, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { ModalContext } from '@/components/modals/ModalContext';
import { CircleButton } from '@/components/older/CircleButton';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { useMoving } from '@/utils/useMoving';

type ShortcutAction = { didi: PictureName; text: string; func: () => void; disabled?: boolean };
type Props = { actions: readonly ShortcutAction[]; onClose: () => void };

/** Quick actions that rise from the bottom while mounted. The parent unmounts them in `onClose`. */
export function Shortcuts({ actions, onClose }: Props) {
  const [open, setOpen] = useState(true);
  return (
    <ModalBase
      visible={open}
      onClose={() => setOpen(false)}
      onGone={onClose}
      veilColor="rgba(0, 0, 0, 0.6)"
      testID="Shortcuts"
    >
      <Glide way="sheet" pointerEvents="none" style={styles.ground}>
        <View style={styles.disc} />
      </Glide>
      <Buttons actions={actions} onClose={onClose} />
    </ModalBase>
  );
}

/** The buttons, which come from below and grow at the end. */
function Buttons({ actions, onClose }: Props) {
  const { shown, close } = use(ModalContext);
  const { bottom } = useSafeAreaInsets();
  const easing = shown ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic);
  const way = useMoving(shown ? 1 : 0, { from: 0, duration: shown ? 500 : 330, easing });
  const transform = [
    { translateY: way.interpolate({ inputRange: [0, 1], outputRange: [450, 0] }) },
    { scale: way.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0.01, 0.01, 1] }) },
  ];

  return (
    <View pointerEvents="box-none" style={[styles.front, { paddingBottom: bottom + 24 }]}>
      <Animated.View pointerEvents="box-none" style={[styles.row, { transform }]}>
        {actions.map(({ didi, text, func, disabled = false }, index) => (
          <View key={text} style={[styles.action, index !== 1 && styles.lower, disabled && styles.disabled]}>
            <CircleButton
              accessibilityLabel={text}
              didi={didi}
              disabled={disabled}
              onPress={() => {
                func();
                onClose();
              }}
              style={styles.circle}
            />
            <TextView
              aria-hidden
              align="center"
              lines={3}
              maxFontSizeMultiplier={1.3}
              size={FontSizes.fontMin}
              color={Colors.white}
              text={text}
            />
          </View>
        ))}
      </Animated.View>
      <Touchable accessibilityLabel={getText('close')} hitSlop={12} onPress={close}>
        <AppPicture name="ic_cross" size={20} tintColor={Colors.white} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  disc: {
    height: 230,
    borderTopLeftRadius: 200,
    borderTopRightRadius: 200,
    backgroundColor: Colors.dodgerBlue,
    transform: [{ scaleX: 1.3 }],
  },
  front: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  row: { flexDirection: 'row', justifyContent: 'center', width: '100%', maxWidth: 320 },
  action: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  lower: { marginTop: 36 },
  disabled: { opacity: 0.5 },
  circle: { margin: 0, marginBottom: 8 },
});
