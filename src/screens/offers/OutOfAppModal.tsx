import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, MyButton, TextView } from '@/components';
import { ModalBase } from '@/components/modals/ModalBase';
import { ModalCard } from '@/components/modals/ModalCard';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { show: boolean; onSuccess: () => void; onDismiss: () => void };

/** Says that the payment takes place on the seller's page, outside the app. */
export function OutOfAppModal({ show, onSuccess, onDismiss }: Props) {
  const title = getText('entUnoDetailsEvent.outOfApp.title');
  const small = { size: FontSizes.fontMin, color: Colors.mineShaft };
  return (
    <ModalBase
      visible={show}
      onClose={onDismiss}
      veilCloses={false}
      veilColor="rgba(0, 0, 0, 0.3)"
      label={title}
    >
      <ModalCard style={styles.card}>
        <TextView bold align="center" accessibilityRole="header" color={Colors.mineShaft} text={title} />
        <BodyText align="center" text={getText('entUnoDetailsEvent.outOfApp.subtitle')} />
        <View style={styles.ways}>
          <TextView {...small} text={getText('entUnoDetailsEvent.outOfApp.debit')} />
          <View style={styles.line} />
          <TextView {...small} text={getText('entUnoDetailsEvent.outOfApp.credit')} />
        </View>
        <MyButton label={getText('entUnoDetailsEvent.outOfApp.buttonGo')} onPressButton={onSuccess} />
        <LinkText align="center" text={getText('back')} onPress={onDismiss} style={styles.back} />
      </ModalCard>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, borderRadius: 16 },
  ways: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  line: { width: 1, backgroundColor: Colors.grayAlto },
  back: { padding: 12 },
});
