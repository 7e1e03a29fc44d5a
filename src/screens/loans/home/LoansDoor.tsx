import { StackActions } from '@react-navigation/native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { useFindLoans } from '@/navigation/loans/useFindLoans';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { useAnswer } from '@/utils/useAnswer';

import type { LoansScreenProps } from '../LoansStackParams';

type Props = Pick<LoansScreenProps<'LoanMainScreen'>, 'navigation'>;

/** A loading page for customers who come by a link, until the app knows which of the loans' screens they need. */
export function LoansDoor({ navigation }: Props) {
  useAnswer({
    about: 'first page',
    ask: useFindLoans(useAccountIn('ARS')),
    onFirst({ place, problem }) {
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
