import { ScrollView } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';

import { FciFundList } from './FciFundList';

/** The funds on offer, on a page of their own. */
export const FciFundListScreen = () => (
  <ContainerParent withPaddingBottom={false} testID="FciFundListScreen">
    <BorderRadiusCard>
      <ScrollView>
        <FciFundList />
      </ScrollView>
    </BorderRadiusCard>
  </ContainerParent>
);
