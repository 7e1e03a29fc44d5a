import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BorderRadiusCard,
  CheckRow,
  ContainerParent,
  DetailRow,
  ModalFooterContainer,
  MyButton,
  SecondLine,
  Separator,
} from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { capitalizeWords } from '@/utils/texts';

import { ContactHead } from '../contacts/ContactHead';
import { draftTo } from '../pickers/draftTo';
import type { TransferScreenProps } from '../TransferStackParams';
import { FraudNotice } from './FraudNotice';

/** The page that shows whom a typed destination belongs to, before the customer enters an amount. */
export function ConfirmContactInformationScreen({
  navigation,
  route,
}: TransferScreenProps<'ConfirmContactInformationScreen'>) {
  const { destinationAccount, isNewContact, scheduledTransfer = false } = route.params;
  const { contactName, bank, cbu, currency } = destinationAccount;
  const [isSaved, setSaved] = useState(!isNewContact);

  const confirm = () =>
    navigation.navigate('TransferScreen', {
      ...draftTo(destinationAccount, scheduledTransfer),
      contactNotVisible: !isSaved,
      showNewContactAdded: isNewContact && isSaved,
    });

  return (
    <ContainerParent withPaddingBottom={false} testID="ConfirmContactInformationScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <ContactHead name={contactName} />
          <View style={styles.details}>
            <DetailRow
              title={getText('transfers.bank')}
              description={bank ? capitalizeWords(bank) : getText('transfers.notAvailable')}
            />
            <Separator fullWidth />
            <DetailRow title={getText('transfers.cbuCvu')} description={cbu} />
            <Separator fullWidth />
            <DetailRow title={getText('transfers.currency')} description={currency} />
          </View>
          {isNewContact ? <FraudNotice /> : null}
        </ScrollView>
        <ModalFooterContainer>
          {isNewContact ? (
            <CheckRow
              rounded
              size={20}
              text={getText('transfers.saveContact')}
              isChecked={isSaved}
              onPress={() => setSaved(!isSaved)}
              testID="ConfirmContactInformationScreen.saveContact"
            />
          ) : (
            <SecondLine align="center" text={getText('transfers.youOwnTheContact')} />
          )}
          <MyButton
            label={getText('confirm')}
            onPressButton={confirm}
            testID="ConfirmContactInformationScreen.buttonConfirm"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 8 },
  details: { ...frame, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
});
