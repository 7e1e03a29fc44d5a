import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import { useIdentity } from '../identity/IdentityProvider';
import { DocumentPaper } from './DocumentPaper';

/** Text colours like those of a printed document. */
const LABEL = '#4C5F8F';
const VALUE = '#1B2440';

/** The applicant's data as read from the document. */
export function DniDataSummary() {
  const { names = '', lastNames = '', gender = '', number = '' } = useIdentity().identity.document ?? {};
  const rows = [
    { label: getText('OB.step6.firstName'), value: capitalizeWords(names) },
    { label: getText('OB.step6.lastName'), value: capitalizeWords(lastNames) },
    { label: getText('OB.step6.gender'), value: Formatter.gender(gender) ?? '' },
    { label: getText('OB.step6.document'), value: Formatter.dni(number) },
  ];
  return (
    <DocumentPaper>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <TextView
            bold
            align="right"
            size={FontSizes.fontMin}
            color={LABEL}
            text={label}
            style={styles.label}
          />
          <TextView medium size={FontSizes.fontBigMedium} color={VALUE} text={value} style={styles.value} />
        </View>
      ))}
    </DocumentPaper>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
  label: { minWidth: 52 },
  value: { flex: 1 },
});
