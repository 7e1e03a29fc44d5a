import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import type { UserPhone } from '@/store/appSlice';
import { FontSizes } from '@/theme/FontSizes';

import { TextInput } from './TextInput';

type Props = {
  /** Initial value of the fields. */
  userPhone: UserPhone | undefined;
  disabled?: boolean;
  onPhoneNumber: (phone: Required<UserPhone>) => void;
};

const sizeOf = (text: string) => (text ? FontSizes.twenty : FontSizes.fontBigMedium);

/** The two fields of an Argentine mobile number. */
export function Phone({ userPhone, disabled = false, onPhoneNumber }: Props) {
  const isLarge = useLargeLetters();
  const [areaCode, setAreaCode] = useState(String(userPhone?.areaCode || ''));
  const [number, setNumber] = useState(String(userPhone?.number || ''));

  function take(newAreaCode: string, newNumber: string) {
    setAreaCode(newAreaCode);
    setNumber(newNumber);
    onPhoneNumber({ countryCode: '54', areaCode: newAreaCode, prefix: '15', number: newNumber });
  }

  const field = { disabled, autoComplete: 'off' } as const;
  return (
    <View style={[styles.row, isLarge && styles.column]}>
      <TextInput
        {...field}
        autoFocus
        digits={4}
        placeholder={getText('OB.stepEnterSms.areaCode')}
        fontSize={sizeOf(areaCode)}
        value={areaCode}
        onChange={(text) => take(text, number)}
        styles={!isLarge && styles.areaCode}
        testID="Phone.areaCode"
      />
      <TextInput
        {...field}
        digits={15} // with eight, a number begun with 15 or the area code would look valid
        placeholder={getText('OB.stepEnterSms.phoneNumber')}
        fontSize={sizeOf(number)}
        value={number}
        onChange={(text) => take(areaCode, text)}
        styles={!isLarge && styles.number}
        testID="Phone.number"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  column: { flexDirection: 'column' },
  areaCode: { flex: 2 },
  number: { flex: 3 },
});
