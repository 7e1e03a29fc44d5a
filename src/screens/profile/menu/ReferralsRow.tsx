import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, Referrals } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { TileRow } from '../TileRow';

/** The row that opens the customer's referral code. Hidden if they have none. */
export function ReferralsRow() {
  const [isOpen, setOpen] = useState(false);
  const { referralCode } = SessionStore.user;
  if (!referralCode) return null;
  return (
    <View style={[GlobalStyles.card, styles.card]}>
      <TileRow
        title={getText('referrals.invite')}
        drawing={<AppPicture name="gift_shadow" tintColor={Colors.mineShaft} />}
        onPress={() => setOpen(true)}
        testID="ReferralsRow"
      />
      <Referrals isVisible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 16, paddingVertical: 8 } });
