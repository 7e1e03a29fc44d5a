import { useState } from 'react';
import { Keyboard } from 'react-native';

import { FieldPage, MyButton, PageInput } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { useLoading } from '@/utils/useLoading';

import { SubeLoadSheets } from '../load/SubeLoadSheets';
import type { SubeScreenProps } from '../SubeStackParams';

/** The page that asks for the owner's name of a new card, which is saved with its first load. */
export function NewSubeScreen2({ route }: SubeScreenProps<'NewSubeScreen2'>) {
  const [name, setName] = useState('');
  const { loading, waitFor } = useLoading();
  const sheets = useSheets<'amount' | 'account'>();
  const card = { cardNumber: route.params.subeNumberTmp, cardOwnerFullName: name };

  function goOn() {
    Keyboard.dismiss();
    sheets.show('amount');
  }
  return (
    <>
      <FieldPage
        loading={loading}
        foot={
          <MyButton
            label={getText('next')}
            disabled={name === ''}
            onPressButton={goOn}
            testID="NewSubeScreen2.buttonContinue"
          />
        }
        testID="NewSubeScreen2"
      >
        <PageInput
          autoFocus
          autoCapitalize="words"
          maxLength={22}
          placeholder={getText('sube.placeHolder2')}
          value={name}
          onChange={setName}
          testID="NewSubeScreen2.inputName"
        />
      </FieldPage>
      <SubeLoadSheets isNew sheets={sheets} card={card} waitFor={waitFor} />
    </>
  );
}
