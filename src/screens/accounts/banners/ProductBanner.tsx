import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TextView, useLargeLetters, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { formatDateTicket } from '@/utils/formatDateTicket';

import { BannerCard } from './BannerCard';
import { isSmallScreen } from './bannerLayout';
import { ETicketType, type ProductBannerItem } from './ProductBannerItem';

const DASHES = [1, 2, 3, 4, 5, 6];

/** One banner of the home. */
export function ProductBanner({ productToRender: item }: { productToRender: ProductBannerItem }) {
  const isTicket = item.isTicket && item.ticketType !== ETicketType.NULL;
  return (
    <BannerCard item={item} testID={isTicket ? 'ProductBanner.Ticket' : item.title}>
      {isTicket ? <TicketStub {...item} /> : <BannerPicture {...item} />}
    </BannerCard>
  );
}

function BannerPicture({ image, imageSize }: ProductBannerItem) {
  const isSmall = isSmallScreen(useWindowDimensions().width);
  if (useLargeLetters()) return null; // large text needs the picture's room
  return (
    <View style={styles.picture}>
      <Zivu name={image} size={isSmall ? 70 : imageSize} testID={image} />
    </View>
  );
}

/** The right part of an event ticket's banner, drawn like the stub of a ticket. */
function TicketStub({ singer, date }: ProductBannerItem) {
  const isBelow = useLargeLetters();
  return (
    <>
      {isBelow ? null : (
        <View>
          {DASHES.map((dash) => (
            <View key={dash} style={styles.dash} />
          ))}
        </View>
      )}
      <View style={[styles.stub, !isBelow && styles.right]}>
        <TextView semiBold align="center" size={FontSizes.fontMin} text={singer} />
        <TextView align="center" size={FontSizes.ten} text={formatDateTicket(date)} />
        <Zivu name="logoEntradaUno" width={50} height={20} stroke={Colors.black} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** Height 0, so that a picture's empty edges overflow the banner instead of stretching it. */
  picture: { flex: 1.1, height: 0, alignItems: 'center', justifyContent: 'center' },
  dash: { width: 1, height: 10, marginVertical: 2, backgroundColor: Colors.dashedBorderTicket },
  stub: { alignItems: 'center', gap: 4, padding: 8 },
  right: { flex: 1.1 },
});
