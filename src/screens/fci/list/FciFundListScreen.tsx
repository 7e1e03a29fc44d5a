import { ScrollView } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';

import { FciFundList } from './FciFundList';

/** The list of funds on its own page. */
export const FciFundListScreen = () => (
  <ContainerParent withPaddingBottom={false} testID="FciFundListScreen">
    <BorderRadiusCard>
      <ScrollView>
        <FciFundList />
      </ScrollView>
    </BorderRadiusCard>
  </ContainerParent>
);
