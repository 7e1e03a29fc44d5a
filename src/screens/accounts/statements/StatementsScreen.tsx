import { ScrollView, StyleSheet } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import type { GenericScreenProps } from '@/navigation/GenericStackParams';
import { SavingAccountService } from '@/services/SavingAccountService';
import { showDocument } from '@/store/showDocument';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import { StatementRow } from './StatementRow';
import { saveStatement } from './saveStatement';

const showFailure = (error: unknown) => {
  const subtitle = error instanceof Error ? error.message : undefined;
  showErrorSheet({ subtitle });
};

/** The monthly statements of an account, each a document to open. */
export default function StatementsScreen({ route }: GenericScreenProps<'StatementsScreen'>) {
  const { account } = route.params;
  const { loading: opening, waitFor } = useLoading();
  const {
    answer: statements,
    loading,
    askAgain,
  } = useAnswer({
    about: account.cbu,
    ask: () => SavingAccountService.getStatements(account),
  });

  const open = (date: string) => showDocument(waitFor(saveStatement(account, date)), showFailure);

  return (
    <ContainerParent loading={loading || opening} backgroundColor={Colors.cardBackgroundGray}>
      <BorderRadiusCard>
        <ScrollView>
          {statements?.map(({ date }) => (
            <StatementRow key={date} date={date} onPress={() => open(date)} />
          ))}
          {statements?.length === 0 ? (
            <BodyText
              align="center"
              color={Colors.newGray}
              text={getText('statements.noItemsFound')}
              style={styles.message}
            />
          ) : null}
          {statements || loading ? null : <RetryLink onPress={askAgain} />}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ message: { padding: 32 } });
