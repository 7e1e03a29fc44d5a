import { ContainerParent } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { useAtmSheet } from '@/components/maps/useAtmSheet';

const country = { latitude: -40.3957442, longitude: -65.3209356, zoom: 4 };

/** A map of the ATMs that give cash, where customers also choose a new PIN after a reset. */
export function DebitAtmsScreen() {
  const { loading, map, sheet } = useAtmSheet();
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="DebitAtmsScreen">
      <AtmMap {...map} start={country} serves={({ allowCashExtractions }) => allowCashExtractions === true} />
      <AtmSheet {...sheet} />
    </ContainerParent>
  );
}
