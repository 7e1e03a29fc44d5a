import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  Heading,
  MyButton,
  SecondLine,
  Title,
} from '@/components';
import { FEES_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';

import type { DolarMepScreenProps } from '../DolarMepStackParams';

const branches = ['address1', 'address2', 'address3'] as const;

/** Explains how to take dollars out of the account. */
export const WithdrawFaqsScreen = ({ navigation }: DolarMepScreenProps<'WithdrawFaqsScreen'>) => (
  <ContainerParent withPaddingBottom={false} testID="WithdrawFaqsScreen">
    <BorderRadiusCard>
      <ScrollView contentContainerStyle={styles.page}>
        <Heading bold accessibilityRole="header" text={getText('dolarMep.withdrawFaqs.title')} />
        <View style={[GlobalStyles.card, styles.box]}>
          <BodyText text={getText('dolarMep.withdrawFaqs.subtitle')} />
          <MyButton
            label={getText('dolarMep.withdrawFaqs.transfer')}
            onPressButton={() => navigation.navigate('TransferStack', { screen: 'TransfersHomeScreen' })}
          />
        </View>
        <SecondLine text={getText('dolarMep.withdrawFaqs.free')} />
        <Heading
          bold
          accessibilityRole="header"
          style={styles.heading}
          text={getText('dolarMep.withdrawFaqs.withdraw')}
        />
        <View style={[GlobalStyles.card, styles.box]}>
          <BodyText text={getText('dolarMep.withdrawFaqs.withdrawSubtitle')} />
          <BodyText
            semiBold
            accessibilityRole="link"
            color={Colors.dodgerBlue}
            onPress={() => void openUrl(FEES_PAGE)}
            text={getText('dolarMep.withdrawFaqs.costQuestion')}
          />
        </View>
        <View style={[GlobalStyles.card, styles.box]}>
          {branches.map((branch) => (
            <View key={branch}>
              <Title text={getText(`dolarMep.withdrawFaqs.${branch}.city`)} />
              <SecondLine text={getText(`dolarMep.withdrawFaqs.${branch}.address`)} />
            </View>
          ))}
        </View>
      </ScrollView>
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({
  page: { gap: 8, padding: 16, paddingBottom: END_ROOM },
  heading: { marginTop: 16 },
  box: { gap: 12, padding: 16 },
});
