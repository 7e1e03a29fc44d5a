import { useState } from 'react';
import { ScrollView } from 'react-native';

import { BorderRadiusCard, ContainerParent, ModalFooterContainer, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

import { AgreeRow } from '../AgreeRow';
import type { CryptoScreenProps } from '../CryptoStackParams';
import { CryptoTermsAndCondTextLumo } from './CryptoTermsAndCondTextLumo';
import { CryptoTermsAndCondTextRipio } from './CryptoTermsAndCondTextRipio';
import { CryptoTermsAndCondTextRisk } from './CryptoTermsAndCondTextRisk';

const texts = {
  RIPIO: CryptoTermsAndCondTextRipio,
  LUMO: CryptoTermsAndCondTextLumo,
  RISK: CryptoTermsAndCondTextRisk,
};

/** One of the legal texts, with a check box to accept it. */
export function CryptoTermsAndCondDetailScreen({
  navigation,
  route: { params },
}: CryptoScreenProps<'CryptoTermsAndCondDetailScreen'>) {
  const { type, agreed, agreedTerms, onContinue } = params;
  const [isTicked, setTicked] = useState(agreed);
  const Text = texts[type];
  const accept = () =>
    navigation.navigate('CryptoTermsAndCondMainScreen', {
      agreedTerms: { ...agreedTerms, [type]: isTicked },
      onContinue,
    });
  return (
    <ContainerParent withPaddingBottom={false} testID="CryptoTermsAndCondDetailScreen">
      <BorderRadiusCard>
        <ScrollView>
          <Text />
        </ScrollView>
        <ModalFooterContainer>
          <AgreeRow
            agreed={isTicked}
            onToggle={() => setTicked(!isTicked)}
            text={getText('acceptTyC')}
            testID="CryptoTermsAndCondDetailScreen.checkBoxTyC"
          />
          <MyButton
            label={getText('confirm')}
            disabled={!isTicked}
            onPressButton={accept}
            testID="CryptoTermsAndCondDetailScreen.buttonContinue"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
    </ContainerParent>
  );
}
