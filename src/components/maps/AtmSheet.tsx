import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2 } from '@/components/lists/ListItem2';
import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { LinkText } from '@/components/texts/LinkText';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { Colors } from '@/theme/Colors';

import { distanceInMetres } from './distanceInMetres';
import { showInMaps } from './showInMaps';

type Props = {
  /** `undefined` closes the sheet. */
  atm: (Atm & AtmDetail) | undefined;
  userPosition: Position | undefined;
  onClose: () => void;
  /** What can be done at the machine. */
  children?: ReactNode;
};

/** A sheet with the address of a cash machine, and its distance. */
export const AtmSheet = ({ atm, userPosition, onClose, children }: Props) => (
  <BottomModal showGreyHeader visible={atm !== undefined} onClose={onClose} testID="AtmSheet">
    {atm ? (
      <View style={styles.sheet}>
        <View style={styles.head}>
          <AppPicture name="group" size={30} />
          <Heading align="center" accessibilityRole="header" text={atm.bankName || getText('details')} />
        </View>
        <ListItem2
          title={atm.geographicalData.address}
          subtitle={userPosition && `${distanceInMetres(atm.geographicalData, userPosition)} m.`}
          subtitleStyle={styles.distance}
          right={
            <LinkText text={getText('atmsMap.showInMaps')} onPress={() => showInMaps(atm.geographicalData)} />
          }
          style={styles.row}
        />
        {children}
      </View>
    ) : null}
  </BottomModal>
);

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  head: { alignItems: 'center', gap: 8 },
  row: { paddingHorizontal: 0 },
  distance: { color: Colors.newGray },
});
