import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectButton } from '@/components/buttons/SelectButton';
import { SearchableListModal } from '@/components/modals/SearchableListModal';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { showSystemAlert } from '@/platform/alert';
import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { FontSizes } from '@/theme/FontSizes';
import { capitalizeWords } from '@/utils/texts';
import { useAnswer } from '@/utils/useAnswer';

import { TextInput } from './TextInput';

type Props = {
  /** Called with the chosen province. The parent must then forget the town, which belonged to another one. */
  onSelectedProvince: (province: ListEntry) => void;
  onSelectedLocality: (locality: ListEntry) => void;
  onSelectedStreet: (text: string) => void;
  onSelectedStreetNumber: (text: string) => void;
  onSelectedFloor: (text: string) => void;
  onSelectedDpto: (text: string) => void;
  /** Called on every change, with `undefined` until the code is complete. */
  onSelectedPostalCode: (code: string | undefined) => void;
};

const NOTHING: ListEntry[] = [];
const POSTAL_CODE_LENGTH = 4;
const noText = { street: '', streetNumber: '', floor: '', dpto: '', postalCode: '' };

async function localitiesOf(province: ListEntry | undefined): Promise<ListEntry[]> {
  if (!province) return NOTHING;
  const localities = await OnboardingService.localities(province.id);
  return localities.map(({ id, description }) => ({ id, description: capitalizeWords(description) }));
}

/** The fields of an Argentine address. Reports every change to its parent. */
export function AddressInput(props: Props) {
  const isLarge = useLargeLetters();
  const [province, setProvince] = useState<ListEntry>();
  const [locality, setLocality] = useState<ListEntry>();
  const [picker, setPicker] = useState<'province' | 'locality'>();
  const [typed, setTyped] = useState(noText);
  const close = () => setPicker(undefined);

  const provinces = useAnswer({ isFixed: true, ask: OnboardingService.provinces });
  const localities = useAnswer({ about: province?.id, isFixed: true, ask: () => localitiesOf(province) });

  function open(list: 'province' | 'locality') {
    if (list === 'locality' && !province)
      return showSystemAlert('', getText('OB.stepDataPersonal.provinceEmpty'), getText('ok'));
    const { answer, loading, askAgain } = list === 'province' ? provinces : localities;
    if (!answer && !loading) askAgain(); // retries a list that failed to load earlier
    setPicker(list);
  }

  function chooseProvince(item: ListEntry) {
    setProvince(item);
    setLocality(undefined);
    close();
    props.onSelectedProvince(item);
  }

  function chooseLocality(item: ListEntry) {
    setLocality(item);
    close();
    props.onSelectedLocality(item);
  }

  const field = (name: keyof typeof noText, tell: (text: string) => void) => ({
    label: getText(`OB.stepDataPersonal.${name}`),
    placeholder: getText(`OB.stepDataPersonal.${name}`),
    value: typed[name],
    fontSize: FontSizes.fontSubTitle,
    onChange(text: string) {
      setTyped((before) => ({ ...before, [name]: text }));
      tell(text);
    },
    testID: `AddressInput.${name}`,
  });
  const postalCode = field('postalCode', (code) =>
    props.onSelectedPostalCode(code.length === POSTAL_CODE_LENGTH ? code : undefined),
  );

  const row = [styles.row, isLarge && styles.column];
  const wide = !isLarge && styles.wide;
  const narrow = !isLarge && styles.narrow;
  return (
    <View style={styles.form}>
      <SelectButton
        label={getText('OB.stepDataPersonal.province')}
        text={province?.description}
        onPress={() => open('province')}
        styles={styles.select}
        testID="AddressInput.province"
      />
      <View style={row}>
        <SelectButton
          label={getText('OB.stepDataPersonal.locality')}
          text={locality?.description}
          onPress={() => open('locality')}
          styles={[styles.select, wide]}
          testID="AddressInput.locality"
        />
        <TextInput {...postalCode} digits={POSTAL_CODE_LENGTH} styles={narrow} />
      </View>
      <View style={row}>
        <TextInput {...field('street', props.onSelectedStreet)} maxLength={200} styles={wide} />
        <TextInput
          {...field('streetNumber', props.onSelectedStreetNumber)}
          inputMode="numeric"
          maxLength={10}
          styles={narrow}
        />
      </View>
      <View style={row}>
        <TextInput {...field('floor', props.onSelectedFloor)} styles={wide} />
        <TextInput {...field('dpto', props.onSelectedDpto)} styles={narrow} />
      </View>

      <SearchableListModal
        visible={picker === 'province'}
        data={provinces.answer ?? NOTHING}
        modalTitle={getText('OB.stepDataPersonal.province')}
        loading={provinces.loading}
        onRetry={provinces.answer || provinces.loading ? undefined : provinces.askAgain}
        handleSelection={chooseProvince}
        handleCancel={close}
      />
      <SearchableListModal
        visible={picker === 'locality'}
        data={localities.answer ?? NOTHING}
        modalTitle={getText('OB.stepDataPersonal.locality')}
        loading={localities.loading}
        onRetry={localities.answer || localities.loading ? undefined : localities.askAgain}
        handleSelection={chooseLocality}
        handleCancel={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  column: { flexDirection: 'column' },
  wide: { flex: 3 },
  narrow: { flex: 2 },
  /** As high as the text fields beside it, so that their underlines align. */
  select: { minHeight: 57, marginBottom: 1, paddingBottom: 14 },
});
