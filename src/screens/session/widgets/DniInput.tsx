import { TextInput } from '@/components';
import { getText } from '@/i18n/getText';

type Props = {
  value: string;
  onChange: (dni: string) => void;
  maxLength: number;
  /** What is wrong, or an empty text. */
  errorMessage: string;
  onFocus?: () => void;
  testID: string;
};

/** A document's number: people also paste it with points. */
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
