import { StyleSheet } from 'react-native';

import { BodyText, InitialCharactersCircle, ListItem2 } from '@/components';
import type { SubeLoad } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

/** A row for a past load: the card's owner, the time and the amount. */
export const SubeLoadRow = ({ load: { cardOwnerFullName, created, amount } }: { load: SubeLoad }) => (
  <ListItem2
    underline
    left={<InitialCharactersCircle name={cardOwnerFullName} />}
    title={cardOwnerFullName}
    subtitle={Formatter.dateWithHour(created)}
    subtitleStyle={styles.moment}
    right={<BodyText medium text={Formatter.currency(amount, '$', 0)} />}
  />
);

const styles = StyleSheet.create({ moment: { fontSize: FontSizes.fontMin, color: Colors.newGray } });
