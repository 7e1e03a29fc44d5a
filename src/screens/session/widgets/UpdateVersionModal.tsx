import { StyleSheet, View } from 'react-native';

import { ModalBase } from '@/components/modals/ModalBase';
import { ModalCard } from '@/components/modals/ModalCard';
import { Heading } from '@/components/texts/Heading';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { exitApp } from '@/platform/exitApp';
import type { AppSliceState } from '@/store/appSlice';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { openInStore } from '@/utils/openers';

type Props = { update: NonNullable<AppSliceState['requiredUpdate']> };

const text = { size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;
const choice = { semiBold: true, size: FontSizes.fontSubTitle, color: Colors.dodgerBlue } as const;

/** Says that this version may no longer be used. Can't be closed: the customer updates or leaves the app. */
export function UpdateVersionModal({ update: { description, features = [] } }: Props) {
  const title = getText('updateVersion.title');
  return (
    <ModalBase visible veilColor="rgba(255, 255, 255, 0.95)" label={title} testID="UpdateVersionModal">
      <ModalCard style={styles.card}>
        <Heading accessibilityRole="header" text={title} />
        <TextView {...text} text={description} />
        {features.map((feature) => (
          <TextView key={feature} bold {...text} text={feature} />
        ))}
        <View style={styles.choices}>
          <TextView
            {...choice}
            text={getText('updateVersion.cancel')}
            onPress={exitApp}
            style={styles.choice}
          />
          <TextView
            {...choice}
            text={getText('updateVersion.update')}
            onPress={() => void openInStore()}
            style={styles.choice}
          />
        </View>
      </ModalCard>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8, marginTop: 8 },
  choice: { padding: 12 },
});
