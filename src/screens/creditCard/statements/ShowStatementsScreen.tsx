import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  RetryLink,
  TextView,
  Title,
  Touchable,
  Zivu,
} from '@/components';
import { getText } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardStatement, PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { showDocument } from '@/store/showDocument';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { frame } from '@/theme/frame';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { savePayConstancy, saveStatement } from './documents';
import { monthOf } from './monthOf';
import { PayConstancyList } from './PayConstancyList';
import { StatementMonthSheet } from './StatementMonthSheet';
import { useGetReceiptOfPayments } from './useGetReceiptOfPayments';

const showFailure = () => showMessageInfo('', getText('creditCardStatements.errorPdf'));

/** The list of the card's months. Each opens a sheet with the statement's document, the payments and their receipts. */
export function ShowStatementsScreen({ route }: CreditCardScreenProps<'ShowStatementsScreen'>) {
  const { token, detail } = route.params;
  const {
    answer: statements,
    loading,
    askAgain,
  } = useAnswer({ about: token, ask: () => CreditCardsService.getLastStatements(token) });
  const { loading: opening, waitFor } = useLoading();
  const [selected, setSelected] = useState<CardStatement>();
  const payments = useGetReceiptOfPayments(selected?.month);
  const [isOpen, setOpen] = useState(false);

  function select(statement: CardStatement) {
    setOpen(true);
    setSelected(statement);
  }
  function show(path: Promise<string>) {
    setOpen(false);
    void showDocument(waitFor(path), showFailure);
  }
  const showProof = ({ cobNumber }: PaymentReceiptEntry) =>
    show(savePayConstancy({ cobNumber, brand: 'AMEX', cardNumber: detail.mask }));

  return (
    <ContainerParent loading={loading || opening} withPaddingBottom={false} testID="ShowStatementsScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <TextView
            bold
            accessibilityRole="header"
            color={Colors.mineShaft}
            text={getText('statements.history')}
            style={styles.title}
          />
          {statements?.map((statement, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no state
            <Touchable key={index} onPress={() => select(statement)} style={styles.row}>
              <Title text={monthOf(statement)} style={styles.month} />
              <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />
            </Touchable>
          ))}
          {statements?.length === 0 ? (
            <BodyText
              align="center"
              color={Colors.newGray}
              text={getText('creditCardStatements.none')}
              style={styles.none}
            />
          ) : null}
          {statements || loading ? null : <RetryLink onPress={askAgain} />}
        </ScrollView>
      </BorderRadiusCard>
      {selected ? (
        <StatementMonthSheet
          key={selected.month}
          statement={selected}
          visible={isOpen}
          onClose={() => setOpen(false)}
          onShowStatement={() => show(saveStatement(token, selected))}
        >
          <PayConstancyList payments={payments} onPress={showProof} />
        </StatementMonthSheet>
      ) : null}
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: END_ROOM },
  title: { marginBottom: 8 },
  none: { margin: 32 },
  row: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginTop: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  month: { flex: 1 },
});
