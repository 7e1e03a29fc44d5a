import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, PageTitle } from '@/components';
import { StoriesPage } from '@/components/modals/StoriesPage';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { FciScreenProps } from '../FciStackParams';
import { SampleFund } from './SampleFund';
import { SampleOrder } from './SampleOrder';
import { SamplePart } from './SamplePart';
import { SampleTotal } from './SampleTotal';

type Props = { title: string; children: ReactNode };

const HowToPage = ({ title, children }: Props) => (
  <View style={styles.page}>
    <PageTitle semiBold text={title} />
    {children}
  </View>
);

const Words = ({ text }: { text: string }) => <BodyText align="center" text={text} />;
const Step = ({ text }: { text: string }) => <Words text={`👉 ${text}`} />;

const pages = [
  () => (
    <HowToPage title={getText('fci.storiesHowToInvest.pageOne.title')}>
      <Words text={getText('fci.storiesHowToInvest.pageOne.subtitle1')} />
      <Words text={getText('fci.storiesHowToInvest.pageOne.subtitle2')} />
      <SampleFund />
      <Words text={getText('fci.storiesHowToInvest.pageOne.subtitle3')} />
      <Step text={getText('fci.storiesHowToInvest.pageOne.subtitle4')} />
      <Step text={getText('fci.storiesHowToInvest.pageOne.subtitle5')} />
      <Step text={getText('fci.storiesHowToInvest.pageOne.subtitle6')} />
    </HowToPage>
  ),
  () => (
    <HowToPage title={getText('fci.storiesHowToInvest.pageTwo.title')}>
      <Words text={getText('fci.storiesHowToInvest.pageTwo.subtitle1')} />
      <Words text={getText('fci.storiesHowToInvest.pageTwo.subtitle2')} />
      <SampleTotal />
      <Step text={getText('fci.storiesHowToInvest.pageTwo.subtitle3')} />
      <SampleOrder />
    </HowToPage>
  ),
  () => (
    <HowToPage title={getText('fci.storiesHowToInvest.pageThree.title')}>
      <Words text={getText('fci.storiesHowToInvest.pageThree.subtitle1')} />
      <BodyText semiBold align="center" text={getText('fci.storiesHowToInvest.pageThree.subtitle2')} />
      <Step text={getText('fci.storiesHowToInvest.pageThree.subtitle3')} />
      <Step text={getText('fci.storiesHowToInvest.pageThree.subtitle4')} />
      <Step text={getText('fci.storiesHowToInvest.pageThree.subtitle5')} />
      <SamplePart />
      <Words text={getText('fci.storiesHowToInvest.pageThree.subtitle6')} />
    </HowToPage>
  ),
];

/** A tutorial from choosing a fund to withdrawing the money, with samples of the pages. */
export const HowToInvestFciScreen = ({ navigation }: FciScreenProps<'HowToInvestFciScreen'>) => (
  <View style={styles.screen} testID="HowToInvestFciScreen">
    <StoriesPage
      cards={pages.map((render) => ({ render }))}
      handleCancel={navigation.goBack}
      renderFoot={(card, showNext) =>
        card === pages.length - 1 ? (
          <MyButton label={getText('fci.startInvesting')} onPressButton={navigation.goBack} />
        ) : (
          <MyButton label={getText('next2')} onPressButton={showNext} />
        )
      }
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
});
