import type { ComponentProps } from 'react';

import { TextInput } from '@/components';

type Props = Pick<ComponentProps<typeof TextInput>, 'digits' | 'inputMode' | 'placeholder' | 'styles'> & {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  testID: string;
};

/** A text field with a visible label. */
export const ManualDataTextField = ({ onChangeText, ...field }: Props) => (
  <TextInput visibleLabel autoCorrect={false} maxLength={200} onChange={onChangeText} {...field} />
);
