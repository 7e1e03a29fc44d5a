import { useState } from 'react';
import { Keyboard } from 'react-native';

import { FieldPage, MyButton, PageInput, PasteLink } from '@/components';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { SubeService } from '@/services/SubeService';
import { showGenericError } from '@/store/showGenericError';
import Formatter from '@/utils/Formatter';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { SubeScreenProps } from '../SubeStackParams';

const DIGITS = 16;

/** The page that asks for the number of a new card. */
export function NewSubeScreen({ navigation }: SubeScreenProps<'NewSubeScreen'>) {
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const { loading, waitFor } = useLoading();

  async function check() {
    const digits = Formatter.removeSUBEMask(text);
    if (digits.length !== DIGITS) return setError(getText('sube.error'));
    Keyboard.dismiss();
    try {
      await whileHere(waitFor(SubeService.validateCard(digits)));
      setError('');
      navigation.navigate('NewSubeScreen2', { subeNumberTmp: digits });
    } catch (failure) {
      if (ServiceError.from(failure).isUnclear) showGenericError();
      else setError(getText('sube.invalidMessage'));
    }
  }
  const takePasted = (copied: string) => {
    setText(copied);
    setError('');
  };

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('next')}
          disabled={text === ''}
          onPressButton={() => void check()}
          testID="NewSubeScreen.buttonContinue"
        />
      }
      testID="NewSubeScreen"
    >
      <PageInput
        autoFocus
        digits={DIGITS}
        placeholder={getText('sube.placeHolderSubeNumber')}
        value={Formatter.maskSube(text)}
        onChange={setText}
        onSubmitEditing={() => void check()}
        errorMessage={error}
        testID="NewSubeScreen.inputNumber"
      />
      <PasteLink onPaste={takePasted} />
    </FieldPage>
  );
}
