import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { RightHelp } from '@/components/buttons/RightHelp';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import { CloseCross } from '@/components/modals/CloseCross';
import { BodyText } from '@/components/texts/BodyText';
import { HtmlText } from '@/components/texts/HtmlText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import { shareReferral } from './shareReferral';

type Props = { isVisible?: boolean | undefined; onClose?: (() => void) | undefined };

/** A full-screen page with the referral code that the customer can share with friends. */
export const Referrals = ({ isVisible = false, onClose = noop }: Props) => (
  <BottomModalMultiple
    fullHeight
    canScroll
    visible={isVisible}
    onClose={onClose}
    showGreyHeader={false}
    testID="Referrals"
  >
    <ReferralPage onClose={onClose} />
  </BottomModalMultiple>
);

function ReferralPage({ onClose }: { onClose: () => void }) {
  const { loading: sharing, waitFor } = useLoading();
  const { referralHeader, referralDetail, referralGift } = useHelp();
  const { referralCode } = SessionStore.user;

  const share = () => waitFor(shareReferral(referralCode));

  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <CloseCross onPress={onClose} />
        <RightHelp fieldName="referralHelp" size={24} style={null} />
      </View>
      <View style={styles.gift}>
        <AppPicture name="giftcard" width={210} height={132} />
        <TextView bold text={referralGift} color={Colors.white} style={styles.amount} />
      </View>
      <HtmlText html={referralHeader} size={18} align="center" color={Colors.mineShaft} />
      <View style={styles.code}>
        <BodyText color={Colors.newGray} text={getText('referrals.invitationCode')} />
        <TextView semiBold selectable size={FontSizes.twenty} color={Colors.mineShaft} text={referralCode} />
        <MyButton label={getText('share')} disabled={sharing} onPressButton={() => void share()} />
      </View>
      <HtmlText
        medium
        html={referralDetail}
        size={FontSizes.fontSubTitle}
        align="center"
        color={Colors.mineShaft}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, padding: 16, paddingBottom: 48 },
  top: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  gift: { borderRadius: 16, overflow: 'hidden' },
  amount: { position: 'absolute', top: 12, right: 12 },
  code: { ...frame, alignSelf: 'stretch', alignItems: 'center', gap: 4, padding: 16 },
});
