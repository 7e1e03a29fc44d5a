import { StyleSheet } from 'react-native';

import { BodyText, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { openExternalUrl } from '@/utils/openExternalUrl';

import { separarLinksDelTexto } from './separarLinksDelTexto';

const size = FontSizes.fontMin;

/** The legal text of a promotion, with links that can be pressed. */
export const PromotionLegalText = ({ legal }: { legal: string | undefined }) =>
  legal ? (
    <BodyText size={size}>
      {separarLinksDelTexto(legal).map(({ text, address }, index) =>
        address ? (
          <TextView
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their positions
            key={index}
            accessibilityRole="link"
            size={size}
            color={Colors.dodgerBlue}
            text={text}
            onPress={() => void openExternalUrl(address)}
            style={styles.link}
          />
        ) : (
          text
        ),
      )}
    </BodyText>
  ) : null;

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
