import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  DetailRow,
  Figures,
  LinkText,
  MyButton,
  RetryLink,
  Separator,
} from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { RefinancingService } from '@/services/RefinancingService';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';
import { writeKnown } from '@/utils/writeKnown';

import { AllDuesPill } from '../AllDuesPill';
import type { LoansScreenProps } from '../LoansStackParams';
import { loanDetails } from '../loanDetails';
import { RatesChip } from '../RatesChip';
import { LoanDuesModal } from '../simulation/LoanDuesModal';
import { trackLoan } from '../trackLoan';
import { refinancingConstitution } from './refinancingConstitution';

/** The terms on which the bank offers to refinance a debt. The customer can only accept them as they are. */
export function RefinancingOfferScreen({ navigation, route }: LoansScreenProps<'RefinancingOfferScreen'>) {
  const { account, userPhone, loanType, loanStatus, loans } = route.params;
  const sheets = useSheets<'dues'>();
  const {
    answer: offer,
    loading,
    askAgain,
  } = useAnswer({
    isOptional: true, // the customer can still pay the loan
    ask: RefinancingService.getOffer,
    onFailure: tellLoadFailure,
  });
  const dues = offer?.dues ?? [];
  const [first] = dues;

  function goOn() {
    if (!offer) return;
    navigation.navigate('LoanConfirmScreen', {
      loanType,
      userPhone,
      data: {
        simulation: offer,
        details: [
          { title: getText('refinancing.duesNumber'), value: String(offer.duesNumber) },
          ...loanDetails(offer, offer.duesNumber),
        ],
      },
      constitute: refinancingConstitution(navigation, account, offer),
      track: () => trackLoan(offer, offer.amount, offer.duesNumber),
    });
  }

  return (
    <ContainerParent loading={loading} testID="RefinancingOfferScreen">
      <BorderRadiusCard>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
          testID="RefinancingOfferScreen.scrollView"
        >
          {offer ? (
            <>
              <View accessible>
                <BodyText align="center" text={getText('refinancing.offer.title')} />
                <Figures bold align="center" text={Formatter.currency(offer.amount)} />
              </View>
              <RatesChip cft={offer.cft} tna={offer.tna} />
              <Separator fullWidth />
              <View>
                <DetailRow
                  title={getText('refinancing.duesTotal', { dues: offer.duesNumber })}
                  description={writeKnown(offer.totalAmountToPay)}
                />
                <DetailRow
                  title={getText('refinancing.firstDueToPay', {
                    dueDate: first?.dueDate && Formatter.date(first.dueDate),
                  })}
                  description={writeKnown(first ? first.amount : 0)}
                />
              </View>
              <AllDuesPill onPress={() => sheets.show('dues')} />
            </>
          ) : (
            !loading && <RetryLink onPress={askAgain} />
          )}
        </ScrollView>
        <View style={styles.foot}>
          <MyButton
            label={getText('continue')}
            disabled={!offer || offer.amount <= 0}
            onPressButton={goOn}
            testID="RefinancingOfferScreen.buttonContinue"
          />
          {loans.activeLoans.length > 0 ? (
            <LinkText
              align="center"
              color={Colors.brandBlue}
              text={getText('loans.seeMyLoan')}
              onPress={() => navigation.navigate('LoanMainScreen', { account, userPhone, loanStatus, loans })}
            />
          ) : null}
        </View>
      </BorderRadiusCard>
      <LoanDuesModal simulation={{ dues }} isVisible={sheets.of('dues').visible} onClose={sheets.close} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingTop: 32 },
  foot: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
