import { BorderRadiusCard, ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';
import { needInvestorProfile } from '@/services/investments/needInvestorProfile';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { briefly } from '@/utils/openCalls';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { isInvestorProfile } from './isInvestorProfile';
import { MoreOptionsItem } from './MoreOptionsItem';

/** More options about investments. Customers without a valid profile are led to the test. */
export function InvestorProfileOptionsScreen({
  navigation,
}: DolarMepScreenProps<'InvestorProfileOptionsScreen'>) {
  async function open() {
    const profile = await whileSpinning(briefly(needInvestorProfile)).catch(showGenericError);
    if (profile === undefined || !navigation.isFocused()) return;
    if (isInvestorProfile(profile))
      navigation.navigate('InvestorProfileResultsScreen', { fromOptions: true });
    else navigation.navigate('InvestorProfileIntroScreen', { annualRenewal: profile === 'annual_renewal' });
  }
  return (
    <ContainerParent testID="InvestorProfileOptionsScreen">
      <BorderRadiusCard>
        <MoreOptionsItem
          item={{
            didi: 'investiment',
            name: getText('dolarMep.investorProfile.investorProfile'),
            onPressItem: () => void open(),
            testID: 'InvestorProfileOptionsScreen.profile',
          }}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
