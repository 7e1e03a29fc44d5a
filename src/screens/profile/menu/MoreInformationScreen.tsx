import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainerParent, SecondLine, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { NeedHelp } from '@/navigation/help/NeedHelp';
import { versionName } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';

import type { MoreInformationScreenProps } from '../MoreInformationStackParams';
import { TileRow } from '../TileRow';
import { ReferralsRow } from './ReferralsRow';
import { SignOutModal } from './SignOutModal';

const drawing = (name: DrawingName, size = 24) => <Zivu name={name} size={size} color={Colors.mineShaft} />;

/** The menu of the customer's own area, with help and the logout. */
export function MoreInformationScreen({ navigation }: MoreInformationScreenProps<'MoreInformationScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const [isLeaving, setLeaving] = useState(false);
  return (
    <ContainerParent
      backgroundColor={Colors.cardBackgroundGray}
      withPaddingBottom={false}
      testID="MoreInformationScreen"
    >
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <View style={[GlobalStyles.card, styles.menu]}>
            <TileRow
              title={getText('moreInformation.personalData.title')}
              drawing={drawing('personalData')}
              onPress={() => navigation.navigate('PersonalDataScreen')}
            />
            <TileRow
              title={getText('moreInformation.receipts')}
              drawing={drawing('recipts')}
              onPress={() => navigation.navigate('GenericStack', { screen: 'ReceiptsStack' })}
            />
            <TileRow
              title={getText('moreInformation.legal')}
              drawing={drawing('bank', 26)}
              onPress={() => navigation.navigate('LegalStack')}
            />
            <TileRow
              title={getText('moreInformation.security')}
              drawing={drawing('security')}
              onPress={() => navigation.navigate('GenericStack', { screen: 'SecurityAndPrivacyScreen' })}
            />
          </View>
        </View>
        <View style={styles.body}>
          <ReferralsRow />
          <NeedHelp />
        </View>
        <SecondLine align="center" text={`Lumo v${versionName}`} style={styles.version} />
        <View style={[styles.foot, { paddingBottom: bottom + 8 }]}>
          <TileRow
            chevron={false}
            title={getText('moreInformation.closeSession.title')}
            drawing={drawing('leaveApp')}
            onPress={() => setLeaving(true)}
          />
        </View>
      </ScrollView>
      <SignOutModal visible={isLeaving} onClose={() => setLeaving(false)} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  head: { paddingTop: 8, paddingBottom: 32, backgroundColor: Colors.dodgerBlue },
  menu: { marginHorizontal: 16, paddingVertical: 8 },
  body: {
    flexGrow: 1,
    marginTop: -16,
    paddingVertical: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.cardBackgroundGray,
  },
  version: { marginBottom: 16 },
  foot: {
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
