import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import type { Atm } from '@/services/AtmService.types';
import { Colors } from '@/theme/Colors';

import { MapView } from './MapView';
import type { MapCamera } from './MapView.types';
import { useAtms } from './useAtms';

type Props = {
  start: MapCamera;
  /** Returns whether a machine does what the customer wants. */
  serves: (atm: Atm) => boolean;
  /** Whether to show the other machines, too, in grey. */
  showsOthers?: boolean;
  onPressAtm: (atm: Atm) => void;
  onLocate: (position: Position) => void;
  /** Shown over the map. */
  children?: ReactNode;
};

/** A map with the cash machines of the area that it shows. */
export function AtmMap({ serves, showsOthers = false, onPressAtm, children, ...map }: Props) {
  const { atms, loading, look } = useAtms();
  const markers = (atms ?? []).flatMap((atm) => {
    const isUseful = serves(atm);
    if (!isUseful && !showsOthers) return [];
    const { latitude, longitude, address } = atm.geographicalData;
    return {
      latitude,
      longitude,
      name: address,
      picture: isUseful ? ('banelco_marker' as const) : ('empty' as const),
      onPress: isUseful ? () => onPressAtm(atm) : undefined,
    };
  });
  return (
    <MapView
      {...map}
      markers={markers}
      onRest={look}
      notice={atms && !loading && markers.length === 0 ? getText('maps.noMachines') : undefined}
    >
      {loading ? (
        <View pointerEvents="none" style={styles.place}>
          <ActivityIndicator
            size="large"
            color={Colors.dodgerBlue}
            accessibilityLabel={getText('spoken.loading')}
            style={styles.spinner}
          />
        </View>
      ) : null}
      {children}
    </MapView>
  );
}

const styles = StyleSheet.create({
  /** Places the spinner below the top edge, by a share of the map's width. */
  place: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', paddingTop: '40%' },
  spinner: { width: 100, height: 100 },
});
