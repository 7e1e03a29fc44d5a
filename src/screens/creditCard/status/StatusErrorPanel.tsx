import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { StatusPresses } from './useStatusPresses';

type Props = Pick<StatusPresses, 'showStatements' | 'pay'> & {
  /** Why the payment state is unknown. Default: something has failed. */
  reason?: 'changingMethod' | 'unknownMethod' | 'errorFooter';
};

/** Shown when the payment state is unknown. Customers can still open their statements and pay. */
export function StatusErrorPanel({ showStatements, pay, reason = 'errorFooter' }: Props) {
  return (
    <View style={styles.panel}>
      <View style={styles.band}>
        <BodyText bold text={getText(`creditCardPaymentModal.${reason}Title`)} />
        <TextView
          size={FontSizes.fontMin}
          color={Colors.mineShaft}
          text={getText(`creditCardPaymentModal.${reason}Message`)}
        />
      </View>
      <View style={styles.buttons}>
        <MyButton
          inverted
          label={getText('statements.showStatements')}
          onPressButton={showStatements}
          styles={styles.button}
        />
        <MyButton
          label={getText('creditCardPaymentModal.pay')}
          onPressButton={() => pay('ERROR_TC_INTENCION_PAGAR')}
          styles={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  band: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: Colors.grayLatePay },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, alignSelf: 'auto', marginTop: 0 },
});
