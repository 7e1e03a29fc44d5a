import { Field, type FieldProps } from './Field';
import { hiddenField, spokenName } from './hiddenField';

type Props = Omit<FieldProps, 'style'> & {
  /** The field's name for screen readers, which can't read the drawn figures. */
  name: string;
};

/** An invisible field over drawn figures. It receives what is typed, pasted or filled in by the system. */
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
