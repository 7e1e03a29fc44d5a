import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Figures, Heading, SecondLine, Separator, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import type { LoanDestination, LoanSimulation } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = {
  title: string;
  simulation: LoanSimulation;
  details: readonly ConfirmDetail[];
  destination: LoanDestination | undefined;
};

/** The terms that the customer agrees to, with the yearly rates in large letters at the end. */
export const LoanSummary = ({ title, simulation, details, destination }: Props) => (
  <>
    <View accessible style={styles.amount}>
      <BodyText align="center" text={title} />
      <Figures bold align="center" text={Formatter.currency(simulation.amount)} />
    </View>
    {details.map((row) => (
      <Fragment key={row.title}>
        <View accessible>
          {row.title ? <Title text={row.title} /> : null}
          <BodyText text={row.value} />
        </View>
        <Separator fullWidth />
      </Fragment>
    ))}
    {destination ? (
      <View accessible style={styles.row}>
        <View style={styles.words}>
          <Title text={getText('loans.destination')} />
          <BodyText text={destination.description} />
        </View>
        <AppPicture name={destination.imageLink as PictureName} size={24} tintColor={Colors.mineShaft} />
      </View>
    ) : null}
    <View style={styles.rates}>
      <Heading size={FontSizes.fontTitle} text={`CFTEA* ${simulation.cft ?? '-'}%`} />
      <Heading size={FontSizes.fontTitle} text={`TNA* ${simulation.tna ?? '-'}%`} />
      {getText('loans.normativaBCRA.apoints').map((point) => (
        <SecondLine key={point} color={Colors.newGray} text={point} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  amount: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  rates: { paddingTop: 16, borderTopWidth: 1, borderTopColor: Colors.borderGrey },
});
