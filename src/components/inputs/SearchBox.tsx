import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { Field, type FieldProps } from './Field';

/** A framed search field. All props go to the field inside. */
export function SearchBox({ style, ...field }: FieldProps) {
  return (
    <View style={styles.box}>
      <AppPicture name="ic_search" size={18} tintColor={Colors.warmGray} />
      <Field
        inputMode="search"
        accessibilityLabel={field.placeholder ?? getText('search')}
        {...field}
        multiline={false}
        scrollEnabled={false}
        style={[styles.field, { fontSize: FontSizes.fontSubTitle }, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.grayAlto,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    padding: 0,
    fontFamily: Font.regular,
    color: Colors.mineShaft,
    includeFontPadding: false,
  },
});
