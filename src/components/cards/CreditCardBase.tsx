import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { CardSegment } from '@/constants/CardSegment';
import { Colors } from '@/theme/Colors';
import { cardFace } from '@/theme/drawings/cardFace';

import { CardPlate } from './CardPlate';
import { getBackground } from './getBackground';
import { getFontColor } from './getFontColor';
import { getLumonetLogo } from './getLumonetLogo';

type Props = {
  segment?: string | undefined;
  children?: ReactNode;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Whether the network's logo is greyed out, too, on a cancelled card. */
  showAmexLogo?: boolean;
  showLogoLumonet?: boolean;
  isInactiveCard?: boolean;
};

/** A credit card with the bank's and the network's logos. `children` are the text on it. */
export function CreditCardBase({
  segment = CardSegment.STANDARD,
  children,
  onPress,
  style,
  imageStyle,
  showAmexLogo = true,
  showLogoLumonet = true,
  isInactiveCard = false,
}: Props) {
  const look = isInactiveCard ? 'off' : getBackground(segment);
  const ink = isInactiveCard ? Colors.white : getFontColor(segment);
  const isNetworkOff = isInactiveCard && showAmexLogo;
  return (
    <View style={[styles.room, style]}>
      <CardPlate face={look && cardFace(look)} onPress={onPress} imageStyle={imageStyle} style={styles.card}>
        {showLogoLumonet ? (
          <View style={styles.name}>
            <AppPicture name={getLumonetLogo(segment)} width={72} height={17} tintColor={ink} />
          </View>
        ) : null}
        <View style={styles.network}>
          <Zivu
            name="amexDisabledLargeSvg"
            width={36}
            height={14}
            color={isNetworkOff ? Colors.grayDisabled : ink}
          />
        </View>
        <View style={styles.content}>{children}</View>
      </CardPlate>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the card's shadow. */
  room: { width: '100%', maxWidth: 350, padding: 4, alignSelf: 'center' },
  card: { minHeight: 202 },
  content: { flexGrow: 1, margin: 16 },
  name: { position: 'absolute', top: 18, right: 16 },
  network: { position: 'absolute', bottom: 18, right: 16 },
});
