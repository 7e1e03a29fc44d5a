import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';

import { FieldPage, MyButton, PageInput, PasteLink } from '@/components';
import { getText } from '@/i18n/getText';
import { FontSizes } from '@/theme/FontSizes';
import { useLoading } from '@/utils/useLoading';

import { useTypedDestination } from './useTypedDestination';

type Props<Found> = {
  ref?: Ref<TextInputInstance>;
  /** Returns the data of the typed account, or an error message if it could not be identified. */
  identify: (text: string) => Promise<Found | string>;
  onIdentified: (found: Found, text: string) => void;
  testID: string;
  fieldTestID: string;
  /** Shown above the field. */
  children?: ReactNode;
};

/** A page that asks for a CBU, CVU or alias, and goes on once the account is identified. */
export function DestinationPage<Found extends object>({
  ref,
  identify,
  onIdentified,
  testID,
  fieldTestID,
  children,
}: Props<Found>) {
  const { isFocused } = useNavigation();
  const { loading, waitFor } = useLoading();
  const { typed, text, error, isValid, type, paste, check, refuse } = useTypedDestination();

  async function validate() {
    if (loading || !check()) return;
    Keyboard.dismiss();
    const found = await waitFor(identify(text));
    if (typeof found === 'string') refuse(found);
    else if (isFocused()) onIdentified(found, text);
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('validate')}
          disabled={!isValid}
          onPressButton={() => void validate()}
          testID={`${testID}.buttonValidate`}
        />
      }
      testID={testID}
    >
      {children}
      <PageInput
        ref={ref}
        autoFocus
        fontSize={FontSizes.fontBigMedium}
        placeholder={getText('transfers.enterCbuCvuAlias')}
        value={typed}
        onChange={type}
        onSubmitEditing={() => void validate()}
        errorMessage={error}
        testID={fieldTestID}
      />
      <PasteLink onPaste={paste} />
    </FieldPage>
  );
}
