import { TextInput } from '@/components';
import { getText } from '@/i18n/getText';

type Props = {
  value: string;
  onChange: (dni: string) => void;
  digits: number;
  /** Empty when there is no error. */
  errorMessage: string;
  onFocus?: () => void;
  testID: string;
};

/** The field for a document's number (DNI). */
export const DniInput = ({ errorMessage, ...field }: Props) => (
  <TextInput
    {...field}
    label={getText('forgot.dni')}
    placeholder={getText('forgot.dni')}
    error={errorMessage !== ''}
    errorMessage={errorMessage}
  />
);
