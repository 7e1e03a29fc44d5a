import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';

export type FieldProps = ComponentProps<typeof TextInput>;

/** The platform's own field, on which every field of the kit stands. */
export const Field = TextInput;
