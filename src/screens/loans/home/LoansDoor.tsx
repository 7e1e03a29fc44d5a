import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { useFindLoans } from '@/navigation/loans/useFindLoans';
import { useAccountIn } from '@/store/useAccountIn';

import type { LoansScreenProps } from '../LoansStackParams';

type Props = Pick<LoansScreenProps<'LoanMainScreen'>, 'navigation'>;

/** A loading page for customers who come by a link, until the app knows which of the loans' screens they need. */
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
