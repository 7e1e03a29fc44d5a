import { TextInput } from '@/components';
import { getText } from '@/i18n/getText';

type Props = {
  value: string;
  onChange: (dni: string) => void;
  maxLength: number;
  /** Empty when there is no error. */
  errorMessage: string;
  onFocus?: () => void;
  testID: string;
};

/** The field for a document's number (DNI). Removes the dots of a pasted one. */
export const DniInput = ({ onChange, maxLength, errorMessage, ...field }: Props) => (
  <TextInput
    {...field}
    inputMode="numeric"
    label={getText('forgot.dni')}
    placeholder={getText('forgot.dni')}
    error={errorMessage !== ''}
    errorMessage={errorMessage}
    onChange={(text) => onChange(text.replace(/\D/g, '').slice(0, maxLength))}
  />
);
