import { StyleSheet } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';

/** The message in a list whose search found nothing. */
export const NothingFound = () => (
  <BodyText align="center" accessibilityLiveRegion="polite" text={getText('noData')} style={styles.text} />
);

const styles = StyleSheet.create({ text: { paddingVertical: 32 } });
