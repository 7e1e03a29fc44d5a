import type { ComponentProps } from 'react';

import { TextInput } from '@/components';

type Props = Pick<ComponentProps<typeof TextInput>, 'maxLength' | 'inputMode' | 'placeholder' | 'styles'> & {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  testID: string;
};

/** A text field with a visible label. */
export const ManualDataTextField = ({ onChangeText, maxLength = 200, ...field }: Props) => (
  <TextInput visibleLabel autoCorrect={false} maxLength={maxLength} onChange={onChangeText} {...field} />
);
