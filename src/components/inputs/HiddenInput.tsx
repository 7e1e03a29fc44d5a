import { Field, type FieldProps } from './Field';
import { hiddenField, spokenName } from './hiddenField';

type Props = Omit<FieldProps, 'style'> & {
  /** What a screen reader says of the field: the drawn figures are hidden from it. */
  name: string;
};

/** Lies over drawn figures and takes what is typed, pasted or filled in by the system. */
export function HiddenInput({ name, ...rest }: Props) {
  return (
    <Field
      autoCorrect={false}
      autoCapitalize="none"
      returnKeyType="done"
      {...rest}
      {...hiddenField}
      {...spokenName(name)}
    />
  );
}
