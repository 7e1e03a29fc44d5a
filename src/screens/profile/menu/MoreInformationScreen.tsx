import { ScrollView } from 'react-native';

import { ContainerParent } from '@/components';
import { NeedHelp } from '@/navigation/help/NeedHelp';
import { Colors } from '@/theme/Colors';

/** The menu of everything that is the customer's own. */
export const MoreInformationScreen = () => (
  <ContainerParent backgroundColor={Colors.cardBackgroundGray} testID="MoreInformationScreen">
    <ScrollView contentContainerStyle={{ paddingVertical: 24 }}>
      <NeedHelp />
    </ScrollView>
  </ContainerParent>
);
