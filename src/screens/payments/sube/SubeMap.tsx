import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BottomModal, ContainerParent, ListItem2, RetryLink, TextView } from '@/components';
import { distanceInMetres } from '@/components/maps/distanceInMetres';
import { MapView } from '@/components/maps/MapView';
import { showInMaps } from '@/components/maps/showInMaps';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import { SubeService } from '@/services/SubeService';
import type { SubeTotem } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { useAnswer } from '@/utils/useAnswer';

import { isNear } from './isNear';

/** Buenos Aires, shown until the phone's position is known. */
const start = { latitude: -34.603722, longitude: -58.381592, zoom: 8 };

/** A map of the machines that write a paid load onto a transport card. */
export function SubeMap() {
  const [centre, setCentre] = useState<Position>(start);
  const [userPosition, setUserPosition] = useState<Position>();
  const [totem, setTotem] = useState<SubeTotem>();
  const {
    answer: totems = [],
    loading,
    hasFailed,
    askAgain,
  } = useAnswer({ isFixed: true, ask: SubeService.getTotems });

  if (hasFailed && !loading)
    return (
      <ContainerParent testID="SubeMap">
        <RetryLink onPress={askAgain} />
      </ContainerParent>
    );
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="SubeMap">
      <MapView
        start={start}
        markerSize={35}
        markers={totems.filter(isNear(centre)).map((each) => ({
          latitude: each.latitude,
          longitude: each.longitude,
          picture: 'sube_marker',
          name: each.address,
          onPress: () => setTotem(each),
        }))}
        onRest={setCentre}
        onLocate={setUserPosition}
      />
      <BottomModal showGreyHeader visible={totem !== undefined} onClose={() => setTotem(undefined)}>
        {totem ? (
          <ListItem2
            underline
            title={`${totem.address} ${totem.province}`}
            subtitle={userPosition && `${distanceInMetres(totem, userPosition)} m.`}
            right={
              <TextView
                semiBold
                size={FontSizes.fontMin}
                color={Colors.dodgerBlue}
                text={getText('atmsMap.showInMaps')}
                onPress={() => showInMaps(totem)}
              />
            }
            style={styles.totem}
          />
        ) : null}
      </BottomModal>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ totem: { minHeight: 130 } });
