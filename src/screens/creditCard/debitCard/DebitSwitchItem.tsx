import { StyleSheet } from 'react-native';

import { ListItem2, Switch } from '@/components';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { DebitCardActions } from './DebitCardActions';
import { PictureTile } from './PictureTile';

type Props = {
  title: string;
  didi: PictureName;
  /** Whether the switch is on. The parent has to change it when it is pressed. */
  hidden: boolean;
  onPress: () => void;
};

/** A row with a switch for a setting of the debit card. */
export const DebitSwitchItem = ({ title, didi, hidden, onPress }: Props) => (
  <DebitCardActions>
    <ListItem2
      title={title}
      left={<PictureTile name={didi} />}
      right={<Switch accessibilityLabel={title} active={hidden} onToogle={onPress} />}
      style={styles.row}
    />
  </DebitCardActions>
);

const styles = StyleSheet.create({ row: { paddingLeft: 12 } });
