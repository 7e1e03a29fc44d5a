import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import type { CreditCardTrackingStep } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { openExternalUrl } from '@/utils/openExternalUrl';

const small = { size: FontSizes.fontMin };

/** The text of a delivery event: what happened and when, and a link if there is more to read. */
export function SubStepLabel({ step: { title, subtitle, dateText } }: { step: CreditCardTrackingStep }) {
  if (!subtitle) return null;
  const text = subtitle.find(({ type }) => type === 'TEXT')?.text;
  const link = subtitle.find(({ type }) => type === 'LINK');
  return (
    <>
      <TextView {...small} text={title} />
      <View style={styles.line}>
        {text ? (
          <TextView
            {...small}
            color={Colors.newGray}
            text={link || !dateText ? text : `${text} - ${dateText}`}
          />
        ) : null}
        {link ? (
          <TextView
            medium
            {...small}
            color={Colors.dodgerBlue}
            text={link.text}
            onPress={() => void openExternalUrl(link.link ?? '')}
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 } });
