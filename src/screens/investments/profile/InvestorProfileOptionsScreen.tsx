import { BorderRadiusCard, ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { isInvestorProfile } from './isInvestorProfile';
import { MoreOptionsItem } from './MoreOptionsItem';

/** What else there is about investments. Who has no valid profile is led to the test. */
export function InvestorProfileOptionsScreen({
  navigation,
}: DolarMepScreenProps<'InvestorProfileOptionsScreen'>) {
  const profile = useStore(({ app }) => app.investorProfile);
  const open = () =>
    isInvestorProfile(profile)
      ? navigation.navigate('InvestorProfileResultsScreen', { fromOptions: true })
      : navigation.navigate('InvestorProfileIntroScreen', { annualRenewal: profile === 'annual_renewal' });
  return (
    <ContainerParent testID="InvestorProfileOptionsScreen">
      <BorderRadiusCard>
        <MoreOptionsItem
          item={{
            didi: 'investiment',
            name: getText('dolarMep.investorProfile.investorProfile'),
            onPressItem: open,
            testID: 'InvestorProfileOptionsScreen.profile',
          }}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
