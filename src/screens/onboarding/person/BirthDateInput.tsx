import type { ComponentProps } from 'react';

import { ManualDataTextField } from './ManualDataTextField';
import { maskBirthDate } from './maskBirthDate';

type Props = Pick<ComponentProps<typeof ManualDataTextField>, 'label' | 'value' | 'styles' | 'testID'> & {
  onChange: (date: string) => void;
};

export const BirthDateInput = ({ onChange, ...field }: Props) => (
  <ManualDataTextField
    {...field}
    inputMode="numeric"
    placeholder="DD/MM/YYYY"
    onChangeText={(text) => onChange(maskBirthDate(text, field.value))}
  />
);
