import type { LoansScreenProps } from '../LoansStackParams';
import { LoansDoor } from './LoansDoor';
import { LoansHome } from './LoansHome';

export const LoanMainScreen = ({ navigation, route }: LoansScreenProps<'LoanMainScreen'>) =>
  route.params?.account ? (
    <LoansHome navigation={navigation} customer={route.params} />
  ) : (
    <LoansDoor navigation={navigation} />
  );
