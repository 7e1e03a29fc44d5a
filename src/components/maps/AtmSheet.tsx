import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2 } from '@/components/lists/ListItem2';
import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { LinkText } from '@/components/texts/LinkText';
import { MAP_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import { openUrl } from '@/platform/open';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { Colors } from '@/theme/Colors';

import { distanceInMetres } from './distanceInMetres';

type Props = {
  visible: boolean;
  atm: Atm & AtmDetail;
  userPosition: Position | undefined;
  onClose: () => void;
  /** What can be done at the machine. */
  children?: ReactNode;
};

/** A sheet with the address of a cash machine, and its distance. */
export function AtmSheet({ visible, atm, userPosition, onClose, children }: Props) {
  const { latitude, longitude, address } = atm.geographicalData;
  const page = `${MAP_PAGE}?q=${encodeURIComponent(`${latitude},${longitude}`)}`;
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="AtmSheet">
      <View style={styles.sheet}>
        <View style={styles.head}>
          <AppPicture name="group" size={30} />
          <Heading align="center" accessibilityRole="header" text={atm.bankName || getText('details')} />
        </View>
        <ListItem2
          title={address}
          subtitle={userPosition && `${distanceInMetres(atm.geographicalData, userPosition)} m.`}
          subtitleStyle={styles.distance}
          right={<LinkText text={getText('atmsMap.showInMaps')} onPress={() => void openUrl(page)} />}
          style={styles.row}
        />
        {children}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  head: { alignItems: 'center', gap: 8 },
  row: { paddingHorizontal: 0 },
  distance: { color: Colors.newGray },
});
