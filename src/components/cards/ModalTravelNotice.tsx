import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import type { CardSegment } from '@/constants/CardSegment';
import { TRAVEL_PHONES } from '@/constants/config';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';
import { openPhone } from '@/utils/openers';

import { CardNoticeModal } from './CardNoticeModal';

type Props = { visible?: boolean; onCancel?: () => void; segment: CardSegment };

function call(number: string) {
  Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_AVISO_VIAJE_LLAMAR);
  void openPhone(number);
}

/** A sheet with the phone numbers to call before a trip, so that the card works abroad. */
export function ModalTravelNotice({ visible = false, onCancel = noop, segment }: Props) {
  const phones = TRAVEL_PHONES[segment] ?? TRAVEL_PHONES.STANDARD;
  return (
    <CardNoticeModal
      visible={visible}
      onCancel={onCancel}
      drawing={<Zivu name="airplaneTravel" size={56} color={Colors.dodgerBlue} />}
      title={getText('travelNoticeCreditCard.title')}
      text={getText('travelNoticeCreditCard.subtitle')}
      testID="ModalTravelNotice"
    >
      <View style={styles.phones}>
        {(['CABA', 'INTERIOR'] as const).map((region) => (
          <View key={region} style={styles.phone}>
            <SecondLine align="center" text={getText(`travelNoticeCreditCard.${region}`)} />
            <Title
              align="center"
              color={Colors.dodgerBlue}
              text={phones[region]}
              onPress={() => call(phones[region])}
            />
          </View>
        ))}
      </View>
      <BodyText align="center" text={getText('travelNoticeCreditCard.callTime')} />
    </CardNoticeModal>
  );
}

const styles = StyleSheet.create({
  phones: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginVertical: 12 },
  phone: { flexGrow: 1, flexBasis: 120, gap: 4 },
});
