import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  DoneCard,
  ErrorCard,
  FciMessageModal,
  PhoneValidator,
} from '@/components';
import { getText } from '@/i18n/getText';
import { useGetMepUserStatus } from '@/navigation/investments/useGetMepUserStatus';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { useIsSeen } from '@/utils/useIsSeen';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { DollarizeBanner } from './DollarizeBanner';
import { InvestmentItemSkeleton } from './InvestmentItemSkeleton';
import { InvestmentItems } from './InvestmentItems';
import { InvestorProfileCard } from './InvestorProfileCard';
import { useInvestmentDoors } from './useInvestmentDoors';
import { YellowCardAlert } from './YellowCardAlert';

/** The hub of the investments, which leads to every product. */
export function InvestmentSelectorScreen({
  navigation,
  route,
}: DolarMepScreenProps<'InvestmentSelectorScreen'>) {
  const hasMepAccount = useStore(({ app }) => app.mep.hasMepAccount);
  const hasFunds = useStore(({ app }) => app.fciEnabled);
  const status = useGetMepUserStatus(hasMepAccount);
  const { userReason, mepCard } = status;
  const doors = useInvestmentDoors(status);

  const { params } = route;
  const mayInvest = status.userCanOperate || status.userEnableProducts === undefined; // the bank checks every order
  const canFollow = useIsSeen() && !status.mepUserStatusLoading && mayInvest && hasMepAccount !== undefined;
  const followLink = useEffectEvent(async () => {
    if (!params?.fromDL && !params?.fciFromDL) return;
    navigation.setParams({ fromDL: false, fciFromDL: false }); // coming back must not follow the link again
    if (params.fromDL) await doors.openDollarMep(params.goToTarget);
    if (params.fciFromDL) await doors.openInvestmentFunds();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another link may arrive while the page is open
  useEffect(() => {
    if (canFollow) void followLink();
  }, [canFollow, params]);

  return (
    <ContainerParent
      backgroundColor={Colors.dodgerBlue}
      withPaddingBottom={false}
      testID="InvestmentSelectorScreen"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <DollarizeBanner />
        <BorderRadiusCard style={styles.body} customStyle={styles.list}>
          {status.mepUserStatusLoading || doors.isOpeningAccount ? (
            <InvestmentItemSkeleton rows={hasFunds ? 4 : 3} />
          ) : (
            <>
              <YellowCardAlert visible={mepCard.warningVisible} data={mepCard.data} />
              <View style={(mepCard.errorVisible || mepCard.doneVisible) && styles.card}>
                <ErrorCard
                  visible={mepCard.errorVisible}
                  title={mepCard.data?.title}
                  subtitle={mepCard.data?.body}
                />
                <DoneCard
                  visible={mepCard.doneVisible}
                  title={mepCard.data?.title}
                  subtitle={mepCard.data?.body}
                />
              </View>
              <InvestmentItems doors={doors} userReason={userReason} hasFunds={hasFunds} />
            </>
          )}
          <InvestorProfileCard />
        </BorderRadiusCard>
      </ScrollView>
      <PhoneValidator {...doors.phoneQuestion} />
      <FciMessageModal
        visible={doors.areFundsOff}
        title={getText('fci.modalMsg.flowStatus.title')}
        subtitle={getText('fci.modalMsg.flowStatus.subtitle')}
        firstButtonText={getText('ok')}
        firstButtonAction={doors.closeFundsOff}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  list: { padding: 16, paddingTop: 16, paddingBottom: END_ROOM },
  card: { marginBottom: 8 },
});
