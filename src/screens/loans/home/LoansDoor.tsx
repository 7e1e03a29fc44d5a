import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { useFindLoans } from '@/navigation/loans/useFindLoans';
import { useAccountIn } from '@/store/useAccountIn';

import type { LoansScreenProps } from '../LoansStackParams';

type Props = Pick<LoansScreenProps<'LoanMainScreen'>, 'navigation'>;

/** Who comes by a link waits here until it is known where their loans begin. */
export function LoansDoor({ navigation }: Props) {
  const findLoans = useFindLoans(useAccountIn('ARS'));
  const enter = useEffectEvent(async () => {
    const place = await findLoans();
    if (!navigation.isFocused()) return;
    if (place) navigation.dispatch(StackActions.replace(place.screen, place.params));
    else navigation.goBack();
  });
  useEffect(() => void enter(), []);
  return (
    <ContainerParent loading testID="LoanMainScreen">
      <BorderRadiusCard />
    </ContainerParent>
  );
}
