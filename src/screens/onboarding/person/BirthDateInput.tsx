import type { ComponentProps } from 'react';

import { ManualDataTextField } from './ManualDataTextField';
import { maskBirthDate } from './maskBirthDate';

const FORM = 'DD/MM/YYYY';

type Props = Pick<ComponentProps<typeof ManualDataTextField>, 'label' | 'value' | 'styles' | 'testID'> & {
  onChange: (date: string) => void;
};

export const BirthDateInput = ({ onChange, ...field }: Props) => (
  <ManualDataTextField
    {...field}
    inputMode="numeric"
    placeholder={FORM}
    maxLength={FORM.length}
    onChangeText={(text) => onChange(maskBirthDate(text))}
  />
);
