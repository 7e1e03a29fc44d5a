import { StackActions } from '@react-navigation/native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { FlowTypes } from '@/constants/FlowTypes';
import { useFindLoans } from '@/navigation/loans/useFindLoans';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

import type { LoansScreenProps } from '../LoansStackParams';

type Props = Pick<LoansScreenProps<'LoanMainScreen'>, 'navigation'>;

/** A loading page for customers who come by a link, until the app knows which of the loans' screens they need. */
export function LoansDoor({ navigation }: Props) {
  const findLoans = useFindLoans(useAccountIn('ARS'));
  useAnswer({
    ask: () => unlessClosed(FlowTypes.LOANS, findLoans),
    onFirst({ notice, answer: { place, problem } = {} }) {
      if (notice) showMessageInfo(notice.body, notice.title);
      if (problem) showErrorSheet({ title: problem });
      if (place) navigation.dispatch(StackActions.replace(place.screen, place.params));
      else navigation.goBack();
    },
    onFailure() {
      showGenericError();
      navigation.goBack();
    },
  });
  return (
    <ContainerParent loading testID="LoanMainScreen">
      <BorderRadiusCard />
    </ContainerParent>
  );
}
