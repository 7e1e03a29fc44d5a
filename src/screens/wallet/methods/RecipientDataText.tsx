import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Heading, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = {
  recipientName: string;
  /** URL of the shop's logo. */
  recipientImage?: string | undefined;
  /** Shows the logo above the name, as on the confirmation. */
  imageFirst?: boolean;
};

const SIZE = 74;

/** The name and the logo of the shop. */
export function RecipientDataText({ recipientName, recipientImage, imageFirst = false }: Props) {
  const image = (
    <View key="image" aria-hidden style={[styles.logo, !recipientImage && styles.none]}>
      {recipientImage ? (
        <AppPicture name={recipientImage as PictureName} size={SIZE} />
      ) : (
        <Zivu name="shop" size={40} color={Colors.blueText} />
      )}
    </View>
  );
  const label = (
    <BodyText key="label" align="center" color={Colors.newGray} text={getText('modo.youArePayTo')} />
  );
  return (
    <View accessible style={styles.recipient}>
      {imageFirst ? [image, label] : [label, image]}
      <Heading align="center" text={recipientName} />
    </View>
  );
}

const styles = StyleSheet.create({
  recipient: { alignItems: 'center', gap: 8 },
  logo: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  none: { backgroundColor: Colors.labelBlue },
});
