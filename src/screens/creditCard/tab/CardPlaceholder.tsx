import { StyleSheet } from 'react-native';

import { PromoSkeleton } from '@/components';

/** The placeholder of a card that is loading: as high as its tile, to avoid a layout shift. */
export const CardPlaceholder = () => <PromoSkeleton showTitle style={styles.card} />;

const styles = StyleSheet.create({ card: { height: 112 } });
