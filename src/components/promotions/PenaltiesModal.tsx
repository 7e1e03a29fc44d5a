import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { ModalBase } from '@/components/modals/ModalBase';
import { ModalCard } from '@/components/modals/ModalCard';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  show: boolean;
  /** Whether to explain the game. Later, the modal offers another kick instead. */
  firstTime: boolean;
  onDismiss: () => void;
  onAccept: () => void;
};

/** A modal that invites to the penalty-kick game. */
export function PenaltiesModal({ show, firstTime, onDismiss, onAccept }: Props) {
  const isLarge = useLargeLetters();
  const title = getText('penalties.modal.title');
  return (
    <ModalBase
      visible={show}
      onClose={onDismiss}
      veilColor="rgba(0, 0, 0, 0.3)"
      label={title}
      testID="PenaltiesModal"
    >
      <ModalCard style={styles.card}>
        <AppPicture name="ball" width={85} height={85} />
        <TextView bold align="center" accessibilityRole="header" text={title} color={Colors.mineShaft} />
        <BodyText
          align="center"
          text={getText(firstTime ? 'penalties.modal.content' : 'penalties.modal.contentAttempt')}
        />
        {firstTime ? (
          <MyButton label={getText('penalties.modal.buttonInitTitle')} onPressButton={onDismiss} />
        ) : (
          <View style={[styles.buttons, isLarge && styles.column]}>
            <MyButton
              inverted
              padding={4}
              label={getText('penalties.modal.buttonDenie')}
              onPressButton={onDismiss}
              styles={!isLarge && styles.half}
            />
            <MyButton
              label={getText('penalties.modal.buttonAccept')}
              onPressButton={onAccept}
              styles={!isLarge && styles.half}
            />
          </View>
        )}
      </ModalCard>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, borderRadius: 16 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 8 },
  column: { flexDirection: 'column' },
  half: { flex: 1, minWidth: 0 },
});
