import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Separator } from '@/components/layout/Separator';
import { DetailRow } from '@/components/texts/DetailRow';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

import type { ConfirmDetail, ConfirmScreenData } from './ConfirmScreen.types';

type ConfirmDetailsProps = { data: ConfirmScreenData; cardStyle?: StyleProp<ViewStyle> };

const titled = (row: ConfirmDetail | undefined | null): row is ConfirmDetail & { title: string } =>
  Boolean(row?.title);

export function ConfirmDetails({ data, cardStyle }: ConfirmDetailsProps) {
  if (data.isMep || !data.details) return null;
  const rows = data.details.filter(titled);

  if (data.isTransfer) {
    return (
      <View style={styles.card}>
        <Title text={getText('details')} />
        {rows
          .filter((row) => row.value)
          .map(({ title, value, kind }, index) => (
            <Fragment key={title}>
              {index > 0 && <Separator fullWidth />}
              <DetailRow
                title={title}
                description={value}
                titleStyle={kind === 'number' && styles.number}
                descriptionStyle={kind && styles[kind]}
              />
            </Fragment>
          ))}
      </View>
    );
  }
  return (
    <View style={[styles.card, styles.list, cardStyle]}>
      {rows.map(({ title, value, kind }) => (
        <View key={title} accessible>
          <SecondLine text={title} />
          <Title text={value} style={kind && { color: styles[kind].color }} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, padding: 16, backgroundColor: Colors.white },
  list: { gap: 12 },
  amount: { color: Colors.greenGoal2, fontFamily: Font.bold },
  recipient: { color: Colors.mineShaft, fontSize: FontSizes.fontBigMedium },
  number: { color: Colors.newGray, fontSize: FontSizes.fontMin },
});
